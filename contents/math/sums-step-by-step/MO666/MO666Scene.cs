using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO666;

/// <summary>Somebody comes down from a mountain, a step for each sum in which something is taken away.</summary>
public class MO666Scene : KeypadGameScene
{
    protected const int OfEachKind = 2;

    /// <summary>Who comes down.</summary>
    protected virtual SkeletonData Hero => Cast.Vovev;

    protected virtual Season Season => Season.Autumn;

    /// <summary>Where the winner comes home.</summary>
    protected virtual Backdrop Home => Backdrops.Garden.In(Season);

    /// <summary>What waits for it there.</summary>
    protected virtual Picture? Treat => null;

    /// <summary>Said on the summit.</summary>
    protected virtual string SecondNarration => MO666_SoundKey.kr_mo666_na_01;

    protected virtual int CorrectCountForSuccess => 6;

    /// <summary>Which sums there are.</summary>
    protected virtual MathTypeStageCountPair[] Kinds(FennikArithmeticStageController game)
    {
        var (two, three, columns) = (AddQuestions<FennikMinusMathType21>(game), AddQuestions<FennikMinusMathType22>(game, 1.15f), AddQuestions<FennikMinusMathType23>(game, 1));
        return
        [
            new(_ => two, OfEachKind, static (asked, _) => MinusMathType_1(asked)),
            new(_ => three, OfEachKind, static (asked, _) => MinusMathType_2(asked)),
            new(_ => columns, OfEachKind, static (asked, _) => MinusMathType_3(asked)),
            new(_ => columns, OfEachKind, static (asked, _) => MinusMathType_4(asked)),
        ];
    }

    protected override void Build()
    {
        var mountain = Backdrops.Mountainside.In(Season);
        var game = Begin(Color.Rgb(0x6FA58C), mountain).Share;
        game.mathTypeStageCountPairs = Kinds(game);
        game.correctCountForSuccess = CorrectCountForSuccess;

        var intro = AddIntro<MO666_Intro>(game, Backdrops.Sky.In(Season), MO666_SoundKey.kr_mo666_na7_01, SecondNarration);
        intro.Node.Picture(Mountain.Summit(Season), new(0, -300), 480, order: 5);
        intro.movePos = [new(260, -190), new(-260, -190)];
        intro.anim = intro.Node.Figure(Hero, intro.movePos[0], order: 10);
        AddWay(game, Mountain.Stairs(Season), Hero, 0.5f, [Mountain.Top, .. Mountain.Steps]).hop = 50;

        var result = AddResult<MO666_Result>(game, Home);
        var hero = result.clearRoot.Figure(Hero, new(-1100, -350), order: 10);
        (result.clearAnim, result.animMovTr, result.treat) = ([(hero, "Clear")], new(330, -350), Treat);
        mountain.AddTo(result.failRoot);
        result.failRoot.Figure(Hero, new(-510, -350), order: 10).State.Set(0, "sad", loop: true);
        result.clearNarration = count => (game.QuestionCount - count) switch { 0 => MO666_SoundKey.kr_mo666_na7_07, 1 => MO666_SoundKey.kr_mo666_na7_09, _ => MO666_SoundKey.kr_mo666_na7_10 };
        result.failNarration = count => count >= CorrectCountForSuccess - 2 ? MO666_SoundKey.kr_mo666_na7_11 : MO666_SoundKey.kr_mo666_na7_13;
        result.farewell = MO666_SoundKey.kr_mo666_na7_08;
    }
}
