using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Contents.Coding.C0865.Scripts;
using Tovana.Modules.LiveCameraManager;

namespace Tovana.Contents.Coding.C0865;

/// <summary>Bimo has a puppy that needs this and that. A robot finds it by its number.</summary>
[SoundsOf(typeof(PaperReader))]
public sealed class C0865Scene : Lecture
{
    private const int BimoOrder = 8, DogOrder = 12, ThingOrder = 20;

    private static readonly Vector2 s_bimo = new(-590, -390), s_dog = new(-250, -420), s_reader = new(365, -105), s_wish = new(-250, 170);

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.Entry.permissions = [new CameraPermissionChecker()];
        scene.CoversChanges(Color.Rgb(0xBFE3F2));
        scene.Stage<C0865_IntroStage>(static stage =>
        {
            Backdrops.Room.AddTo(stage.Node);
            (stage.bimo, stage.dog) = (stage.Node.Figure(Cast.Bimo, new(-230, -400), order: BimoOrder, height: 430), Dog(stage.Node, new(190, -420)));
            stage.Node.Picture(Things.Bowl(Colors.Blue), new(470, -385), 90, DogOrder);
        });
        var questions = scene.Stage<C0865_StageGroup>(group =>
        {
            Add<C0865_Stage01>(6, Backdrops.DressingRoom, Pictures.Get("glasses"), C0865_SoundKey.kr_c0865_bi_04, C0865_SoundKey.kr_c0865_bi_14, static stage =>
                stage.flash = stage.Node.Flash(90));
            Add<C0865_Stage02>(7, Backdrops.Garden.In(Season.Autumn), PuppyThings.Brush, C0865_SoundKey.kr_c0865_bi_05, C0865_SoundKey.kr_c0865_bi_15, static stage =>
            {
                stage.brush = stage.Node.Picture(PuppyThings.Brush, s_dog + new Vector2(-60, 150), 130, ThingOrder).Node;
                stage.leaves = Stuck(stage.dog, Pictures.Get("maple leaf"), 62);
            });
            Add<C0865_Stage03>(8, Backdrops.ToyRoom, PuppyThings.RolyPoly, C0865_SoundKey.kr_c0865_bi_06, C0865_SoundKey.kr_c0865_bi_16, static stage =>
            {
                stage.worrySeconds = 2.5f;
                stage.rolyPoly = new Node("toy", stage.Node) { LocalPosition = new(260, -420, 0) };
                stage.rolyPoly.Picture(PuppyThings.RolyPoly, new(0, 130), 270, ThingOrder);
                stage.bone = stage.Node.Picture(Pictures.Get("bone"), default, 120, ThingOrder - 1).Node;
            });
            Add<C0865_Stage04>(9, Backdrops.Bathroom, PuppyThings.ShowerHead, C0865_SoundKey.kr_c0865_bi_07, C0865_SoundKey.kr_c0865_bi_17, static stage =>
            {
                stage.worrySeconds = 3.2f;
                stage.mud = Stuck(stage.dog, PuppyThings.Mud, 74);
                stage.showerHead = stage.Node.Picture(PuppyThings.ShowerHead, s_dog + new Vector2(0, 620), 230, ThingOrder).Node;
                stage.showerHead.Picture(PuppyThings.Pipe, new(0, 250), order: ThingOrder - 1);
                stage.water = stage.Node.Effect(Particles.Shower(170, 430) with { Rate = 80 }, order: ThingOrder - 1);
                stage.water.Node.LocalPosition = new(s_dog + new Vector2(0, 520), 0);
                stage.bubble = stage.Node.Effect(Particles.Bubbles, order: ThingOrder + 1);
            });
            Add<C0865_Stage05>(10, Backdrops.Park, PuppyThings.Hoop, C0865_SoundKey.kr_c0865_bi_08, C0865_SoundKey.kr_c0865_bi_18, static stage =>
                stage.hoop = DogCourse.Add(stage.Node, DogObstacle.Hoop, new(230, s_dog.Y), DogOrder));

            void Add<T>(int number, Backdrop where, Picture thing, string question, string outro, Action<T> build) where T : C0865_Stage, new() => scene.Stage<T>(group, stage =>
            {
                (stage.main, stage.number, stage.question, stage.outro) = (scene.Entry, number, question, outro);
                where.AddTo(stage.Node);
                stage.bimo = stage.Node.Figure(Cast.Bimo, s_bimo, order: BimoOrder, height: 350);
                stage.dog = Dog(stage.Node, s_dog);
                stage.wish = PuppyThings.Wish(stage.Node, thing, number, s_wish, ThingOrder + 10);
                stage.reader = stage.Node.PaperReader(s_reader);
                stage.successParticle = stage.Node.Effect(Particles.Stars, order: 80);
                build(stage);
            });
        });
        scene.Stage<C0865_OutroStage>(stage =>
        {
            (stage.main, stage.questions) = (scene.Entry, questions);
            Backdrops.Park.At(Daytime.Evening).AddTo(stage.Node);
            (stage.bimo, stage.dog) = (stage.Node.Figure(Cast.Bimo, new(-190, -390), order: BimoOrder, height: 430), Dog(stage.Node, new(200, -420)));
        });
    }

    private static SkeletonRenderer Dog(Node parent, Vector2 at) => parent.Figure(Animals.Get("long-haired dog"), at, order: DogOrder, height: 290);

    /// <summary>Three of a kind in its fur.</summary>
    private static Node[] Stuck(SkeletonRenderer dog, Picture thing, float size) =>
        [.. new Vector2[] { new(-90, 125), new(-45, 75), new(15, 110) }.Select(at => dog.Node.Picture(thing, at, size, DogOrder + 1).Node)];
}
