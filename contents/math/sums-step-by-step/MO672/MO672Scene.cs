using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO672;

/// <summary>A quiz of sums past ten: Ziri climbs a tree for honey, and slides back with a wrong answer.</summary>
public sealed class MO672Scene : KeypadGameScene
{
    private const int Right = 5, Wrong = 6, FirstStep = Wrong - 1;
    private const float Ground = -300;

    protected override void Build()
    {
        var meadow = Backdrops.Meadow;
        var game = Begin(Color.Rgb(0xE8A93C), Backdrops.Sky).Share;
        var sum = AddQuestions<FennikPlusMathType_21>(game);
        sum.secondsOfWrong = 0.5f;
        game.mathTypeStageCountPairs = [new(_ => sum, Right + Wrong - 1, static (asked, _) => PlusMathType_Quiz(asked))];
        game.lastChance = MO672_SoundKey.LastChance;
        (game.correctCountForSuccess, game.wrongCountForFail, game.readySound) = (Right, Wrong, MO672_SoundKey.kr_mo659_na7_51);

        AddIntro(game, meadow, Cast.Ziri, new(-1100, Ground), new(-100, Ground), MO672_SoundKey.kr_mo659_na7_50, "");
        game.intro.Node.Picture(HoneyTree.Tree, new(420, 0), 1080, order: 5);
        var way = AddWay(game, HoneyTree.Tree, Cast.Ziri, 0.55f, new(0, -530), new(0, -430), new(-30, -230), new(30, -30), new(0, 150));
        (way.firstStep, way.moveStepCount) = (FirstStep, FirstStep + Right);
        (way.aheadSound, way.backSound) = (MO672_SoundKey.mm501_walk2_3, MO672_SoundKey.mm501_walk2_5);
        (way.aheadSeconds, way.backSeconds) = (1.5f, 0.5f);
        AddLand(game, meadow, sinking: 40);

        var result = AddResult(game, meadow);
        result.clearAnim = [(result.clearRoot.Figure(Cast.Ziri, new(-130, Ground), order: 10), "Clear")];
        result.clearRoot.Picture(Pictures.Get("honey pot"), new(150, Ground + 90), 190, order: 10);
        foreach (var (x, y) in new[] { (330, -40), (480, 110), (-420, 30) })
            result.clearRoot.Figure(Animals.Get("butterfly"), new(x, y), size: 0.7f, order: 12);
        result.failRoot.Picture(HoneyTree.Tree, new(420, 0), 1080, order: 5);
        result.failRoot.Figure(Cast.Ziri, new(-60, Ground), order: 10).State.Set(0, "sleep", loop: true);
        result.clearNarration = static _ => MO672_SoundKey.kr_mo659_na7_53;
        result.failNarration = static _ => MO672_SoundKey.kr_mo659_na7_52;
    }
}
