using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO676;

/// <summary>An old tale: a tiger chases two children, who climb to the sky on a rope, a bit for each sum of two-digit numbers.</summary>
public sealed class MO676Scene : KeypadGameScene
{
    private const float Ground = -370, LightSize = 300;

    protected override void Build()
    {
        var (forest, clouds) = (Backdrops.Meadow.In(Season.Autumn).At(Daytime.Evening), Backdrops.Sky);
        var (boy, girl, tiger) = (Guests.Get("boy"), Guests.Get("girl"), Animals.Get("tiger"));
        var game = Begin(Color.Rgb(0x8C5A86), forest).Share;
        var columns = AddQuestions<FennikPlusMathType_23>(game, 1);
        game.mathTypeStageCountPairs =
        [
            new(_ => columns, 2, static (asked, _) => PlusMathType_2_5(asked)),
            new(_ => columns, 3, PlusMathType_2_6, ResultType.Type1, ResultType.Type2),
            new(_ => columns, 3, static (asked, _) => PlusMathType_2_7(asked)),
        ];
        game.correctCountForSuccess = 6;

        var intro = AddIntro<MO676_Intro>(game, forest, MO676_SoundKey.kr_mo676_na_01, MO676_SoundKey.kr_mo676_na_02);
        intro.children = [intro.Node.Figure(boy, new(-330, Ground), order: 10), intro.Node.Figure(girl, new(-130, Ground), order: 10)];
        intro.anim = intro.Node.Figure(tiger, new(1250, Ground), order: 12, looksLeft: true);
        intro.goal = new(480, Ground);
        intro.rope = intro.Node.Picture(HeavenlyRope.Rope, new(-230, 1100), 1080, order: 5).Node;

        var side = AddWay<MO676_MiniMap>(game, HeavenlyRope.Rope, boy, 0.42f, new(-12, -320), new(-12, -270), new(-12, 160));
        side.girl = side.miniAnim.Node.Figure(girl, new(24, 150), size: 0.42f, order: 71);
        (side.correctTrailParticles, side.backSound) = (side.miniAnim.Node.Effect(Particles.FairyDust, "trail", order: 72), MO676_SoundKey.kr_3m_fema_02_03);
        side.backLine = MO676_SoundKey.Slip;
        side.tiger = side.Node.Figure(tiger, new(0, -525), size: 0.62f, order: 80).Node.Add<MO676_Tiger>();
        (side.tiger.patrolBounds, side.tiger.moveSpeed) = (70, 50);

        var result = AddResult<MO676_Result>(game, clouds);
        FillClear(result, boy, girl);
        forest.AddTo(result.failRoot);
        result.failRoot.Figure(boy, new(-610, Ground), order: 10);
        result.failRoot.Figure(girl, new(-450, Ground), order: 10);
        result.failTiger = result.failRoot.Figure(tiger, new(520, Ground), order: 10);
        result.clearNarration = static count => count switch { 8 => MO676_SoundKey.kr_mo676_na_03, 7 => MO676_SoundKey.kr_mo676_na_04, _ => MO676_SoundKey.kr_mo676_na_05 };
        result.failNarration = static count => count >= 4 ? MO676_SoundKey.kr_mo663_na7_11 : MO676_SoundKey.kr_mo663_na7_13;
        (result.farewell, result.question) = (MO676_SoundKey.kr_mo676_na_06, MO676_SoundKey.kr_mo676_na_07);
    }

    private static void FillClear(MO676_Result result, SkeletonData boy, SkeletonData girl)
    {
        var sky = result.clearRoot;
        (result.boy1, result.girl1) = (sky.Figure(boy, new(-160, Ground), order: 10), sky.Figure(girl, new(160, Ground), order: 10));
        result.boy2 = sky.Figure(Cast.Of(Guests.LookOf("boy") with { Name = "boy in silver", Shirt = Things.Silver, Trousers = Color.Rgb(0x8FA3D8) }), new(-160, Ground), order: 10);
        result.girl2 = sky.Figure(Cast.Of(Guests.LookOf("girl") with { Name = "girl in gold", Dress = Dress.Gown, DressColor = Things.Gold }), new(160, Ground), order: 10);
        sky.Picture(HeavenlyRope.Day, Vector2.Zero, 1080);
        result.leftSkyBg = sky.Picture(HeavenlyRope.Night, new(-1800, 0), 1080, order: 1).Node;
        result.moon = sky.Picture(Pictures.Get("first quarter moon face"), new(-400, 20), LightSize, order: 5);
        result.sun = sky.Picture(Pictures.Get("sun with face"), new(400, 20), LightSize, order: 5);
        (result.twinkleParticle, result.explosionParticle) = (sky.Effect(Particles.Twinkle, at: new(0, Ground + 150)), sky.Effect(Particles.Burst, at: new(0, Ground + 150)));
    }
}
