import { useEffect, useRef, useState } from 'react';
import { usePause } from '#/components/hooks/usePause';
import { isUndone } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { useCommand } from '#/core/hold';
import { useSelector } from '#/core/store';
import { customerNumber } from '#/core/user/customerNumber';
import { gameOperations, type PigTurn } from '../state/game';
import { reachOf, shuffled, totalWon, turnsLeft } from './rules';
import { playSound } from './sounds';

const NO_TURNS = 'Bạn không có lượt chơi, vui lòng thực hiện giao dịch để lấy thêm lượt chơi.';
const NOT_KNOWN =
  'Chưa nhận được kết quả của lần đập này. Số lượt và tổng giải thưởng trên màn hình là số liệu mới nhất của ngân hàng.';
/** For whom a lock has taken the pigs from. */
const AWAY = {
  done: 'Đã đập heo. Quý khách vui lòng mở lại trò chơi để xem tổng giải thưởng.',
  refused: 'Chưa đập được heo. Số lượt chơi của Quý khách không thay đổi.',
  unknown: 'Chưa nhận được kết quả đập heo. Quý khách vui lòng mở lại trò chơi để xem số lượt và tổng giải thưởng.',
};

/** What one smash has won; nothing at all is an empty list. */
export type SmashResult = { prizes: readonly PigTurn[]; isOver: boolean };

/** The turns and what they win are the bank's; the phone only says how many pigs are smashed. */
export function usePigGame() {
  const turns = useSelector(({ game }) => game.pigTurns);
  const left = turnsLeft(turns);
  /** Smashed pigs, each until it is whole again. */
  const [hits, setHits] = useState<readonly number[]>([]);
  /** The pig that the hammer is over. */
  const [selectedOpacity, setSelectedOpacity] = useState(-1);
  const [result, setResult] = useState<SmashResult>();
  const [message, setMessage] = useState('');
  const [isWaiting, setIsWaiting] = useState(true);
  const [isStale, setIsStale] = useState(false);
  /** From a press until the bank has said how many turns are left: what is pressed meanwhile would count twice. */
  const isBusy = useRef(true);
  const [ask] = useAsk();
  const [command] = useCommand();
  const pause = usePause();

  const loadTurns = async () => {
    isBusy.current = true;
    const quietly = { tellsTimeout: true, tellsRefusal: true };
    const answer = await ask(gameOperations.getTurns({ cifNo: customerNumber() }), quietly);
    setIsStale(!answer.ok);
    setIsWaiting(false);
    isBusy.current = !answer.ok;
  };
  useEffect(() => void loadTurns(), []);

  const strike = async (pigs: readonly number[]) => {
    setHits((before) => [...before, ...pigs]);
    setSelectedOpacity(-1);
    playSound('broken');
    setIsWaiting(true);
    const body = { cifNo: customerNumber(), turn: pigs.length };
    const answer = await command(gameOperations.poundingPig(body), { tellsTimeout: true, away: AWAY });
    if (answer.ok && Array.isArray(answer.data)) {
      setIsWaiting(false);
      setResult({ prizes: answer.data as PigTurn[], isOver: left === pigs.length });
      return loadTurns();
    }
    await loadTurns();
    // A refusal has said why; without an answer the turns may have been played.
    if (answer.ok || !isUndone(answer.failure)) setMessage(NOT_KNOWN);
  };

  /** Whether a press counts now; with no turn left the customer reads how to get one. */
  const mayPlay = () => {
    if (isBusy.current) return false;
    if (!left) setMessage(NO_TURNS);
    return left > 0;
  };
  const smash = (pig: number) => {
    if (hits.includes(pig) || !mayPlay()) return;
    isBusy.current = true;
    void strike([pig]);
  };
  const hammer = async () => {
    const whole = shuffled().filter((pig) => !hits.includes(pig));
    if (!whole.length || !mayPlay()) return;
    isBusy.current = true;
    playSound('touch');
    const chosen = whole.slice(0, reachOf(left, hits.length));
    for (const pig of chosen) {
      await pause(200);
      setSelectedOpacity(pig);
    }
    await pause(200);
    await strike(chosen);
  };

  return {
    left,
    total: totalWon(turns),
    hits,
    selectedOpacity,
    result,
    message,
    isWaiting,
    /** The turns on the screen may not be the bank's. */
    isStale,
    loadTurns,
    smash,
    hammer,
    heal: (pig: number) => setHits((before) => before.filter((one) => one !== pig)),
    closeResult: () => setResult(undefined),
    closeMessage: () => setMessage(''),
  };
}
