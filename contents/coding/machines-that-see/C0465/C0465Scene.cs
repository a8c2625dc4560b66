using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Contents.Coding.C0465.Scripts;

namespace Tovana.Contents.Coding.C0465;

/// <summary>A farm has lost its colours. They come back wherever a robot can read the number on the sign.</summary>
[SoundsOf(typeof(PaperReader))]
public sealed class C0465Scene : Lecture
{
    private const int SignOrder = 5, PlaceOrder = 10, DozoOrder = 20;

    /// <summary>In the order in which they are asked, from left to right.</summary>
    private IReadOnlyList<FarmPlace> Places => field ??=
    [
        new(1, Rigs.Vehicle(Pictures.Get("tractor"), 330), 290, FarmGrounds.Track, [new(10, -340)], (C0465_SoundKey.Tractor, 1), C0465_SoundKey.kr_c0465_ppi_06, C0465_SoundKey.kr_c0465_mch_06),
        new(3, Animals.Get("chicken"), 160, FarmGrounds.Straw, [new(-120, -300), new(130, -310), new(0, -385)], (C0465_SoundKey.Hen, 1), C0465_SoundKey.kr_c0465_ppi_08, C0465_SoundKey.kr_c0465_mch_08),
        new(4, Animals.Get("duck"), 140, FarmGrounds.Pond, [new(-90, -295), new(100, -300), new(-120, -385), new(70, -390)], (C0465_SoundKey.Duck, 2), C0465_SoundKey.kr_c0465_ppi_09, C0465_SoundKey.kr_c0465_mch_09),
        new(2, Animals.Get("pig"), 190, FarmGrounds.Mud, [new(-100, -310), new(100, -375)], (C0465_SoundKey.Pig, 2), C0465_SoundKey.kr_c0465_ppi_07, C0465_SoundKey.kr_c0465_mch_07),
        new(5, Rigs.Prop(FarmGrounds.Carrot), 130, FarmGrounds.Bed, [.. Enumerable.Range(-2, 5).Select(static i => new Vector2(i * 98, -385))], ("", 0), C0465_SoundKey.kr_c0465_ppi_10, C0465_SoundKey.kr_c0465_mch_10)
        {
            Front = FarmGrounds.Board,
        },
    ];

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.Entry.permissions = [new CameraPermissionChecker()];
        scene.Stage<C0465_Stage>(stage =>
        {
            stage.main = scene.Entry;
            Backdrops.Pasture.AddTo(stage.Node).Follow();
            stage.quizzes = [.. Places.Select((place, i) => Quiz(stage.Node, place, new(i * C0465_Stage.Step, 0)))];
            stage.dozo = stage.Node.Figure(Cast.Dozo, C0465_Stage.Beside(0), order: DozoOrder, height: 200);
            var ground = new Node("farm", stage.Node) { LocalPosition = new(stage.Width / 2, 0, 5) };
            ground.Area(new(stage.Width + Backdrop.Width, Backdrop.Height));
            stage.scroller = ground.Add<BackgroundDrag>(drag => (drag.minPositionX, drag.maxPositionX) = (0, stage.Width));
            var aside = new Node("beside the question", stage.Node);
            aside.Add<AtEdge>(static edge => edge.Distance = new(C0465_Stage.Aside + 35, -105));
            stage.reader = aside.PaperReader(default, Guests.Get("farm robot"));
            stage.correctParticle = stage.Node.Effect(Particles.Stars, order: 80);
        });
    }

    private static C0465_Quiz Quiz(Node parent, FarmPlace place, Vector2 at)
    {
        var node = new Node($"place of {place.Number}", parent) { LocalPosition = new(at, 0) };
        node.Area(new(540, 560), new(0, -160));
        var sign = node.Picture(FarmGrounds.Sign, new(0, 40), order: SignOrder);
        sign.OnPostsFrom(-235);
        var things = new Node("things", node);
        things.Picture(place.Ground, new(0, -350));
        return node.Add<C0465_Quiz>(quiz =>
        {
            (quiz.number, quiz.question, quiz.name, quiz.sound) = (place.Number, place.Question, place.Name, place.Sound);
            quiz.place = things.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, PlaceOrder));
            if (place.Front is { } front)
                things.Picture(front, new(0, -350), order: place.Number + 1);
            quiz.models = [.. place.Feet.Select((feet, i) => things.Figure(place.Thing, feet, order: i + 1, height: place.Height))];
            quiz.whiteNumberSprite = Number(Color.White, SignOrder + 1);
            quiz.colorNumberSprite = Number(Colors.Yellow, SignOrder + 2);
            quiz.marker = sign.Node.Picture(FarmGrounds.Marker, Vector2.Zero, order: SignOrder + 3).Node;
        });

        SpriteRenderer Number(Color color, int order) => sign.Node.Picture(Things.Numeral($"{place.Number}", color), Vector2.Zero, 190, order);
    }
}
