/*
 * Builds six stages of one kind, SE410_Stage, which differ only in the data set here: three with
 * the girl, then three with the boy. In each callback SetUp places the hero and the closed box and
 * sets the mood, Offer lays out three cards, and the sound keys follow. The ending depends on what
 * else is set: Comfort brings a helper, gift makes the helper give something instead of taking the
 * cause away, and keepsIt lets the hero catch the cause. The stage reads these fields when it is
 * created and while it plays.
 */
using Tovana.Contents.Social.SE410.Scripts;

namespace Tovana.Contents.Social.SE410;

/// <summary>Three boxes for a girl and three for a boy. Their faces tell what is inside.</summary>
public sealed class SE410Scene : Lecture
{
    private const float HeroSize = 1.9f, HelperSize = 1.5f, HeroAt = -430, BoxAt = 130, BoxHeight = 330, Ground = -285, CardWidth = 322, CardHeight = 226, Apart = 344;

    /// <summary>
    /// Helpers wait here, far to the right, and go back here after taking a cause away.
    /// </summary>
    private static readonly Vector2 s_outside = new(1450, Ground);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges<SectionStageGroup>(Color.Rgb(0xE3D3F5));
        scene.Stage<SE410_Stage>(static stage =>
        {
            SetUp(stage, Backdrops.Garden.In(Season.Spring), "girl", Vessels.Gift(Colors.Blue), Mood.Sad, SE410_SoundKey.sob);
            Offer(stage, Causes.BrokenCar, (Pictures.Get("lollipop"), SE410_SoundKey.lollipop), (Pictures.Get("snake"), SE410_SoundKey.snake));
            // A hello that isn't empty also moves the hero 900 to the left, to x = -1330, from
            // where it walks in while the hello is said. Only the first stage of the girl and the
            // first of the boy have one.
            stage.hello = SE410_SoundKey.hello_girl;
            (stage.hi, stage.look, stage.smile, stage.why) = (SE410_SoundKey.kr_se410_fch_01, SE410_SoundKey.kr_se410_na_02_2, SE410_SoundKey.kr_se410_fch_06_1, SE410_SoundKey.kr_se410_na_03_01);
            Comfort(stage, Cast.Bimo, SE410_SoundKey.new_car, SE410_SoundKey.car_thanks);
            // With a gift the helper hands this over, and the broken car stays where it landed.
            stage.gift = Pictures.Get("automobile");
        });
        scene.Stage<SE410_Stage>(static stage =>
        {
            SetUp(stage, Backdrops.Bedroom.At(Daytime.Evening), "girl", Vessels.Box(), Mood.Afraid, SE410_SoundKey.gasp, "shiver");
            Offer(stage, Pictures.Get("spider"), (Pictures.Get("teddy bear"), SE410_SoundKey.teddy), (Pictures.Get("wilted flower"), SE410_SoundKey.flower));
            (stage.hi, stage.look, stage.smile, stage.why) = (SE410_SoundKey.kr_se410_fch_02, SE410_SoundKey.kr_se410_na_04_1, SE410_SoundKey.kr_se410_fch_08_1_a, SE410_SoundKey.kr_se410_na_05);
            // No gift is set, so the helper runs to the spider, takes it and leaves.
            Comfort(stage, Cast.Zerodavi, SE410_SoundKey.spider_out, SE410_SoundKey.spider_thanks);
        });
        // The girl's last box. SE410_Stage.LastOfHers is 2, the index of this third stage, so
        // adding or moving stages before it means changing that number too.
        scene.Stage<SE410_Stage>(static stage =>
        {
            SetUp(stage, Backdrops.FarmYard, "girl", Vessels.Box(Colors.Orange), Mood.Glad, SE410_SoundKey.giggle);
            Offer(stage, Animals.Get("cat").ToPicture(), (Pictures.Get("socks"), SE410_SoundKey.socks), (Pictures.Get("honeybee"), SE410_SoundKey.bee));
            (stage.hi, stage.look, stage.smile, stage.why) = (SE410_SoundKey.kr_se410_fch_03, SE410_SoundKey.kr_se410_na_06_1, SE410_SoundKey.kr_se410_fch_10_a, SE410_SoundKey.kr_se410_na_07);
            (stage.call, stage.thanks, stage.keepsIt) = (SE410_SoundKey.meow, SE410_SoundKey.kitten_stays, true);
        });
        scene.Stage<SE410_Stage>(static stage =>
        {
            SetUp(stage, Backdrops.Meadow.In(Season.Autumn), "boy", Vessels.Box(Colors.Green), Mood.Surprised, SE410_SoundKey.gasp);
            Offer(stage, Animals.Get("frog").ToPicture(), (Pictures.Get("toothbrush"), SE410_SoundKey.toothbrush), (Causes.BrokenCar, SE410_SoundKey.car));
            (stage.hello, stage.isFound, stage.starts) = (SE410_SoundKey.hello_boy, true, true);
            (stage.hi, stage.look, stage.smile, stage.why) = (SE410_SoundKey.kr_se410_ch_01, SE410_SoundKey.kr_se410_na_08_1, SE410_SoundKey.kr_se410_ch_06_4_a, SE410_SoundKey.kr_se410_na_09);
            (stage.call, stage.thanks, stage.keepsIt) = (SE410_SoundKey.croak, SE410_SoundKey.frog_sits, true);
        });
        scene.Stage<SE410_Stage>(static stage =>
        {
            SetUp(stage, Backdrops.Kitchen, "boy", Vessels.Gift(Colors.Pink), Mood.Angry, SE410_SoundKey.cross);
            Offer(stage, Causes.BittenCake, (Pictures.Get("soccer ball"), SE410_SoundKey.ball), (Pictures.Get("ghost"), SE410_SoundKey.ghost));
            (stage.hi, stage.look, stage.smile, stage.why) = (SE410_SoundKey.kr_se410_ch_02, SE410_SoundKey.kr_se410_na_10_1, SE410_SoundKey.kr_se410_ch_08_a, SE410_SoundKey.kr_se410_na_11);
            Comfort(stage, Cast.Dodu, SE410_SoundKey.sorry, SE410_SoundKey.sorry_thanks);
        });
        // Neither helper, keepsIt nor thanks is set, so the ending does nothing and the hero keeps
        // its glad face.
        scene.Stage<SE410_Stage>(static stage =>
        {
            SetUp(stage, Backdrops.Room.At(Daytime.Evening), "boy", Vessels.Gift(Colors.Yellow), Mood.Glad, SE410_SoundKey.giggle);
            Offer(stage, Pictures.Get("unlit birthday cake"), (Pictures.Get("fish"), SE410_SoundKey.fish), (Pictures.Get("spider"), SE410_SoundKey.spider));
            (stage.hi, stage.look, stage.smile, stage.why) = (SE410_SoundKey.kr_se410_ch_03, SE410_SoundKey.kr_se410_na_06_1, SE410_SoundKey.kr_se410_ch_10_1_a, SE410_SoundKey.kr_se410_na_12);
        });
    }

    private static void SetUp(SE410_Stage stage, Backdrop where, string hero, Vessel box, Mood mood, string sigh, string doing = "idle")
    {
        where.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(Guests.Get(hero), new(HeroAt, Ground), HeroSize, order: 20);
        // Half the height is added because the box is placed by its middle: -285 + 165 = -120 puts
        // its bottom on the hero's ground.
        stage.box = stage.Node.Container(box, new(BoxAt, Ground + (BoxHeight / 2)), BoxHeight, isOpen: false, order: SE410_Stage.BoxOrder);
        (stage.mood, stage.sigh, stage.doing) = (mood, sigh, doing);
    }

    /// <summary>The cause is what lies in the box; the other pictures have a reason against them.</summary>
    private static void Offer(SE410_Stage stage, Picture cause, params (Picture Thing, string WhyNot)[] others)
    {
        stage.cause = cause;
        // The card of the cause comes first and has no reason against it; the reasons follow the
        // order of the other two cards.
        stage.LayOut([Card(cause), .. others.Select(static other => Card(other.Thing))], [.. others.Select(static other => other.WhyNot)], Apart);
    }

    private static Picture Card(Picture thing) => new StoryPicture(Colors.Purple, CardWidth, CardHeight).Thing(thing, 0, 158).ToPicture();

    private static void Comfort(SE410_Stage stage, SkeletonData helper, string line, string thanks)
    {
        // Only stages that call this have a helper; elsewhere it stays null, which End checks.
        stage.helper = stage.Node.Figure(helper, s_outside, HelperSize, order: 30);
        (stage.help, stage.thanks) = (line, thanks);
    }
}
