namespace Tovana.Modules.DigitSums;

/// <summary>Friends walk along a way with six sums. Whoever has solved four of them has won, and each walk counts.</summary>
public abstract class SumWalkScene : WalkScene
{
    private const int RightForSuccess = 4;

    private static readonly SumSounds s_sounds = new()
    {
        Start = KeypadGameSound.mn452_insectsuccess_05,
        Right = [KeypadGameSound.mn412_step_clear__2_2],
        Praises = true,
        Wrong = [KeypadGameSound.c0361_12_blockfail],
        Shown = KeypadGameSound.mn640_04_successtouch,
        FailedLines = [SumWalkSound.OnToTheNext],
    };

    protected MO671_ShareData Begin(Walk walk)
    {
        var game = Begin(new WalkPlan(walk.Signs, walk.VariesOnes), s_sounds, walk.Color, walk.Place, walk.Way, walk.Friends);
        (game.correctCountForSuccess, game.countsEachGame) = (RightForSuccess, true);
        (game.intro.hello, game.intro.task, game.intro.goodbye) = (walk.Hello, walk.Task, KeypadGameSound.kr_mo662_na7_06);
        (game.intro.greetsTogether, game.intro.greeting, game.intro.moveStart, game.intro.moveEnd) = (walk.GreetsTogether, walk.Greeting, walk.MoveStart, walk.MoveEnd);
        (game.stageGameController.jumpSound, game.stageGameController.bumpSound) = (SumWalkSound.c0562_go_1, SumWalkSound.mn443_turtle_3);
        var result = game.result;
        result.clearNarration = static right => right switch { 6 => SumWalkSound.kr_mo671_na7_06, 5 => SumWalkSound.kr_mo671_na7_08, _ => SumWalkSound.kr_mo671_na7_09 };
        result.failNarration = static right => right == 3 ? SumWalkSound.kr_mo671_na7_10 : SumWalkSound.kr_mo671_na7_12;
        (result.farewell, result.question) = (SumWalkSound.kr_mo671_na7_07, SumWalkSound.kr_mo671_na7_13);
        return game;
    }
}
