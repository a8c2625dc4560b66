using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO675;

/// <summary>Vezo climbs a beanstalk to his grandmother, a leaf for each sum: of three numbers, two or all of them make ten.</summary>
public sealed class MO675Scene : KeypadGameScene
{
    private const int OfEachKind = 3;
    private const float SumSize = 1.05f, StalkX = 590;

    protected override void Build()
    {
        var (farm, sky) = (Backdrops.FarmYard.In(Season.Spring), Backdrops.FloatingIslands);
        var game = Begin(Color.Rgb(0x86C95B), farm).Share;
        var (ten, more) = (AddQuestions<FennikMathType2>(game, SumSize), AddQuestions<FennikMathType_3>(game, SumSize));
        game.mathTypeStageCountPairs =
        [
            new(_ => ten, OfEachKind, PlusMathType_2, ResultType.Type1, ResultType.Type3, ResultType.Type2),
            new(_ => more, OfEachKind, PlusMathType_3, ResultType.Type1, ResultType.Type1, ResultType.Type3),
        ];
        game.correctCountForSuccess = 4;

        AddIntro(game, farm, Cast.Vezo, new(-1100, -320), new(-100, -320), MO675_SoundKey.kr_mo675_na_06, MO675_SoundKey.kr_mo675_na_01);
        game.intro.Node.Picture(Beanstalk.Stalk, new(330, 0), 1080, order: 5);
        var way = AddWay(game, Beanstalk.Stalk, Cast.Vezo, 0.6f, [new(0, -530), .. Beanstalk.Leaves]);
        way.hop = 60;
        ten.gameCharacterAnimator = more.gameCharacterAnimator = way.miniAnim;

        var result = AddResult<MO675_Result>(game, sky);
        result.clearAnim =
        [
            (result.clearRoot.Figure(Cast.Vezo, new(-260, -250), order: 10), "Clear"),
            (result.clearRoot.Figure(Animals.Get("chicken"), new(300, -250), size: 1.3f, order: 10, looksLeft: true), "Clear"),
        ];
        result.clearRoot.Figure(Beanstalk.GoldenEgg, new(40, -250), order: 12);
        result.openBoxEffect = result.clearRoot.Effect(Particles.Sparkle, at: new(40, -150));
        farm.AddTo(result.failRoot);
        result.failRoot.Picture(Beanstalk.Stalk, new(StalkX, 0), 1080, order: 5);
        (result.failRoot1, result.failRoot2) = (new("sad", result.failRoot), new("watering", result.failRoot));
        result.failRoot1.Figure(Cast.Vezo, new(-510, -320), order: 10).State.Set(0, "sad", loop: true);
        result.failRoot2.Figure(Cast.Vezo, new(455, -340), order: 10).State.Set(0, "clear", loop: true);
        result.failRoot2.Picture(Things.WateringCan(), new(590, -330), 120, order: 12);
        result.clearNarration = static count => count switch { 6 => MO675_SoundKey.kr_mo675_na_02, 5 => MO675_SoundKey.kr_mo675_na_03, _ => MO675_SoundKey.kr_mo675_na_04 };
        result.failNarration = static count => count == 3 ? MO675_SoundKey.kr_mo662_na7_11 : MO675_SoundKey.kr_mo662_na7_13;
        result.farewell = MO675_SoundKey.kr_mo675_na_05;
    }
}
