namespace Tovana.Contents.Math.MN409;

/// <summary>Bimo walks past five pens with one to five animals.</summary>
public sealed class MN409Scene : Lecture
{
    private static readonly (string Animal, int Count, int[] Signs, string Voice)[] s_pens =
    [
        ("pig", 1, [2, 1, 3], MN409_SoundKey.pig),
        ("chicken", 2, [1, 3, 2], MN409_SoundKey.chicken),
        ("cow", 3, [3, 2, 4], MN409_SoundKey.cow),
        ("sheep", 4, [5, 3, 4], MN409_SoundKey.sheep),
        ("duck", 5, [4, 5, 3], MN409_SoundKey.duck),
    ];

    public override IEnumerable<int> Numbers => s_pens.Select(static pen => pen.Count);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN409_ShareData, StageBase>(Code);
        Backdrops.Meadow.AddTo(scene.Share.Node);
        scene.Share.hero = scene.Share.Node.Figure(Cast.Bimo, new(-590, -480), 0.85f, order: 50);
        scene.Share.cart = scene.Share.Node.Picture(Farm.Cart, new(40, -430), order: 40).Node;
        scene.Share.wheels = [.. Farm.Wheels.Select(at => scene.Share.cart.Picture(Farm.Wheel, at, order: 39).Node)];
        foreach (var pen in s_pens)
            scene.Stage<MN409_Stage>(stage =>
            {
                var strip = stage.strip = new Node("strip", stage.Node);
                strip.Picture(Pictures.Get("deciduous-tree"), new(-830, -30), 420, order: 4);
                strip.Picture(Pictures.Get("sunflower"), new(800, -210), 190, order: 4);
                var animal = Animals.Get(pen.Animal);
                var size = MathF.Min(270 / animal.Bounds.Height, 230 / animal.Bounds.Width);
                stage.animals = [.. Arrange.Row(pen.Count, 225).Select(at => strip.Figure(animal, at + new Vector2(0, -215), size, order: 10))];
                foreach (var one in stage.animals)
                    one.Node.Area(one.LocalBounds.Size, one.LocalBounds.Center);
                stage.brokens = strip.Picture(Farm.Fence(isBroken: true), new(0, -170), 260, order: 20).Node;
                stage.normals = strip.Picture(Farm.Fence(isBroken: false), new(0, -170), 260, order: 20).Node;
                stage.dust = strip.Effect(Particles.Smoke, at: new(0, -170));
                stage.animalName = pen.Voice;
                var signs = Game.Current.Random.Shuffle(pen.Signs);
                stage.signs = [.. signs.Zip(Arrange.Row(3, 270), (number, at) => Sign(stage.Node, number, at + new Vector2(40, -330)))];
                stage.answerIndex = Array.IndexOf(signs, pen.Count);
            });
    }

    private static Node Sign(Node stage, int number, Vector2 at)
    {
        var board = Things.Card("", Color.Rgb(0xFFE9C4), 170, 170);
        var sign = stage.Picture(board, at, order: 45).Node;
        sign.Name = $"sign {number}";
        sign.Words($"{number}", new(0, 4), 130, Colors.Ink, order: 46);
        return sign;
    }
}
