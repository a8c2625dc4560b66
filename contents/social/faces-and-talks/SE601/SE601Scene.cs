/*
 * Builds four stages, each about one feeling of its hero: glad, sad, surprised and disgusted.
 * Begin gives each of them its backdrop, two figures, topic and booth, and returns the height of
 * the ground, from which the other things are placed. Then the stage gets its props, its sounds
 * and two questions, one about the eyes and one about the mouth. Begin must come first, because
 * the questions and some props use the hero, the other friend or the booth it makes.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Contents.Social.SE601.Scripts;

namespace Tovana.Contents.Social.SE601;

/// <summary>A flower, a snowman, a bush and a bad smell: four faces to put together, and to make.</summary>
public sealed class SE601Scene : FacesScene
{
    /// <summary>
    /// Left and Right are where the friends stand. Outside is for those who are not to be in the
    /// middle of things at the start.
    /// </summary>
    private const float Size = 1.6f, Left = -250, Right = 260, Outside = 1150;
    private const int Order = 20;

    protected override void Build()
    {
        var (girl, boy) = (Guests.Get("girl"), Guests.Get("boy"));
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Entry.permissions = [new CameraPermissionChecker()];
        scene.CoversChanges(Color.Rgb(0xBFE8DE));
        scene.Stage<FlowerStage>(stage =>
        {
            var ground = Begin(stage, Backdrops.Garden, Pictures.Get("sunflower"), girl, Left, Cast.Bimo, Right + 290);
            stage.flower = OnFoot(stage.Node, Pictures.Get("sunflower"), new(Right - 40, ground), 400);
            // The butterfly waits far to the right, at x = 1100, until FlowerStage.GoOn sends it
            // to the flower.
            stage.butterfly = stage.Node.Picture(Pictures.Get("butterfly"), new(1100, 300), 120, Order + 5).Node;
            (stage.mood, stage.mimic, stage.both) = (Mood.Glad, SE601_SoundKey.mimic_0, SE601_SoundKey.both_0);
            // The mood after the face part is the right one and equals stage.mood. The two pairs
            // at the end are the wrong choices, so neither may repeat that mood.
            stage.questions =
            [
                new(stage.hero, FacePart.Eyes, Mood.Glad, SE601_SoundKey.kr_se601_na_01, SE601_SoundKey.eyes_0, (Mood.Sad, SE601_SoundKey.sadEyes_0), (Mood.Angry, SE601_SoundKey.angryEyes_0)),
                new(stage.hero, FacePart.Mouth, Mood.Glad, SE601_SoundKey.mouth_ask_0, SE601_SoundKey.mouth_0, (Mood.Sad, SE601_SoundKey.sadMouth_0), (Mood.Afraid, SE601_SoundKey.afraidMouth_0)),
            ];
        });
        scene.Stage<SnowmanStage>(stage =>
        {
            var ground = Begin(stage, Backdrops.SnowField, Puddle, Guests.InWinter("boy"), Left, Cast.Vovev, Outside);
            // Close by, a hat would hide the stars.
            stage.hero.Wear(null);
            // The booth has a model of its own, so taking the hat off the hero is not enough.
            stage.booth.Model.Wear(null);
            stage.snowman = OnFoot(stage.Node, Pictures.Get("snowman without snow"), new(70, ground), 330);
            // The puddle shares x = 70 with the snowman and lies 30 lower, so that it spreads
            // around his foot.
            stage.puddle = OnFoot(stage.Node, Puddle, new(70, ground - 30), 90);
            stage.place = new(Right + 130, ground, 0);
            (stage.mood, stage.mimic, stage.both) = (Mood.Sad, SE601_SoundKey.mimic_1, SE601_SoundKey.both_1);
            stage.questions =
            [
                new(stage.hero, FacePart.Eyes, Mood.Sad, SE601_SoundKey.kr_se401_na_06, SE601_SoundKey.eyes_1, (Mood.Glad, SE601_SoundKey.gladEyes_1), (Mood.Proud, SE601_SoundKey.proudEyes_1)),
                new(stage.hero, FacePart.Mouth, Mood.Sad, SE601_SoundKey.mouth_ask_1, SE601_SoundKey.mouth_1, (Mood.Glad, SE601_SoundKey.gladMouth_1), (Mood.Angry, SE601_SoundKey.angryMouth_1)),
            ];
        });
        scene.Stage<BushStage>(stage =>
        {
            // She begins at -1150 and walks to her stop at -250. The boy gets x = 300, the same as
            // the bush, so that he is behind it.
            var ground = Begin(stage, Backdrops.Park, boy.ToPicture("jump", 0.4f), girl, -Outside, boy, Right + 40);
            stage.bush = OnFoot(stage.Node, Bush, new(Right + 40, ground - 10), 400);
            (stage.stop, stage.landing) = (new(Left, ground, 0), new(Right - 120, ground - 30));
            // Begin gave him 20, as it does everyone. With 15 he is below the bush, which OnFoot
            // puts at 18, until BushStage.Jump brings him forward.
            stage.other.SortingOrder = Order - 5;
            (stage.mood, stage.mimic, stage.both) = (Mood.Surprised, SE601_SoundKey.mimic_2, SE601_SoundKey.both_2);
            stage.questions =
            [
                new(stage.hero, FacePart.Eyes, Mood.Surprised, SE601_SoundKey.kr_se601_na_02, SE601_SoundKey.eyes_2, (Mood.Tired, SE601_SoundKey.tiredEyes_2), (Mood.Glad, SE601_SoundKey.gladEyes_2)),
                new(stage.hero, FacePart.Mouth, Mood.Surprised, SE601_SoundKey.mouth_ask_2, SE601_SoundKey.mouth_2, (Mood.Sad, SE601_SoundKey.sadMouth_2), (Mood.Proud, SE601_SoundKey.proudMouth_2)),
            ];
        });
        scene.Stage<SmellStage>(stage =>
        {
            var ground = Begin(stage, Backdrops.Kitchen, Smell, boy, Left, Cast.Dozo, Right);
            // At 25 the smell is drawn over both figures, which are at 20. It has no foot, so its
            // middle is given directly.
            stage.smell = stage.Node.Picture(Smell, new(Right - 60, ground + 170), 170, Order + 5).Node;
            (stage.mood, stage.mimic, stage.both) = (Mood.Disgusted, SE601_SoundKey.mimic_3, SE601_SoundKey.both_3);
            stage.questions =
            [
                new(stage.hero, FacePart.Eyes, Mood.Disgusted, SE601_SoundKey.kr_se601_na_03, SE601_SoundKey.eyes_3, (Mood.Glad, SE601_SoundKey.gladEyes_3), (Mood.Tired, SE601_SoundKey.tiredEyes_3)),
                new(stage.hero, FacePart.Mouth, Mood.Disgusted, SE601_SoundKey.mouth_ask_3, SE601_SoundKey.mouth_3, (Mood.Glad, SE601_SoundKey.gladMouth_3), (Mood.Proud, SE601_SoundKey.proudMouth_3)),
            ];
        });
    }

    /// <summary>
    /// Tinted anew at each reading, unlike Bush and Puddle, which are drawn once and kept.
    /// </summary>
    private static Picture Smell => Pictures.Get("dashing away").Tint(Color.Rgb(0xA9C94B));

    private static Picture Bush { get; } = Picture.Draw("bush", 460, 360, static p =>
    {
        // Later circles cover earlier ones, so the darker ones come first and look farther away.
        foreach (var (x, y, size, shade) in new[] { (-130f, -60f, 200f, 0.1f), (130, -60, 200, 0.1f), (0, 20, 270, 0.05f), (-70, -70, 190, 0), (75, -75, 190, 0) })
            p.Fill(Shape.Circle(new(x, y), size / 2), Color.Rgb(0x57B04A).Darker(shade));
        // Cuts off what is below y = -165, so that the bush stands flat. It has to come last, or a
        // later circle would fill the cut again.
        p.Erase(Craft.Box(0, -200, 460, 70));
    });

    /// <summary>What is left of a snowman.</summary>
    private static Picture Puddle { get; } = Picture.Draw("melted snowman", 330, 100, static p =>
    {
        // The layers go from the bottom up: water, the rest of the snow, and the carrot on top.
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -10), new(320, 70))), Color.Rgb(0x8FCBEB));
        p.Fill(Shape.Ellipse(Rect.Around(new(-40, 2), new(150, 50))), Color.White);
        p.Draw(Pictures.Get("carrot"), Rect.Around(new(70, 6), new(80)));
    });

    /// <summary>Puts both into their places, and answers where the ground is.</summary>
    private static float Begin(SE601_Stage stage, Backdrop place, Picture topic, SkeletonData hero, float heroAt, SkeletonData other, float otherAt)
    {
        place.AddTo(stage.Node);
        stage.topic = topic;
        // The figures stand 40 below the lower edge of the ground area. The value differs with the
        // backdrop, so props have to use the returned one and not a fixed number.
        var ground = place.Where(Place.Ground).Bottom - 40;
        stage.hero = stage.Node.Figure(hero, new(heroAt, ground), Size, Order);
        stage.other = stage.Node.Figure(other, new(otherAt, ground), Size, Order);
        // The booth gets the same friend as the stage, so that the face to be made belongs to the
        // hero.
        stage.booth = MimicBooth.Add(stage.Node, hero);
        return ground;
    }

    /// <summary>Something that grows from the ground.</summary>
    private static Node OnFoot(Node stage, Picture picture, Vector2 foot, float height)
    {
        // The node sits at the foot and the picture hangs half its height above it: 330 high means
        // a middle at 165. Whoever scales or moves the returned node does so from the ground, and
        // FlowerStage relies on that. Order - 2 = 18 keeps it behind figures that still have their
        // first order.
        var node = new Node(picture.Name, stage) { LocalPosition = new(foot, 0) };
        node.Picture(picture, new(0, height / 2), height, Order - 2);
        return node;
    }
}
