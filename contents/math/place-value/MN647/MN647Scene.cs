using Tovana.Contents.Math.MN647.Scripts;

namespace Tovana.Contents.Math.MN647;

/// <summary>Six shelves with jars of stars, each a number of three digits. In the last two a digit is zero.</summary>
public sealed class MN647Scene : Lecture
{
    private const float PlacesApart = 455, JarHeight = 236, JarsApart = 190, UpperY = 214, LowerY = -46, BoxY = -350, BoxSize = 200;

    private static readonly (int Number, Backdrop Room, string Opening, string Clear)[] s_rounds =
    [
        (213, Backdrops.Room, MN647_SoundKey.Narration1_3, MN647_SoundKey.ClearNarration1_4),
        (324, Backdrops.Kitchen, MN647_SoundKey.Narration2_4, MN647_SoundKey.ClearNarration2_5),
        (142, Backdrops.ToyRoom, MN647_SoundKey.Narration1_3, MN647_SoundKey.ClearNarration3_6),
        (431, Backdrops.DressingRoom, MN647_SoundKey.Narration2_4, MN647_SoundKey.ClearNarration1_4),
        (304, Backdrops.Classroom, MN647_SoundKey.Narration5, MN647_SoundKey.ClearNarration2_5),
        (240, Backdrops.Shop, MN647_SoundKey.Narration6, MN647_SoundKey.ClearNarration3_6),
    ];

    /// <summary>What the jars hold: ten bundles of ten, ten stars, or a single one.</summary>
    private static readonly (int Value, Color Color, Picture Thing, int Count, float Size, string Guide, string Touch)[] s_kinds =
    [
        (100, Colors.Purple, Ten(), 10, 42, MN647_SoundKey.StageGuide100, MN647_SoundKey.GlassTouch1),
        (10, Colors.Orange, Pictures.Star, 10, 36, MN647_SoundKey.StageGuide10, MN647_SoundKey.GlassTouch1),
        (1, Colors.Blue, Pictures.Star, 1, 62, MN647_SoundKey.StageGuide1, MN647_SoundKey.GlassTouch2),
    ];

    public override IEnumerable<int> Numbers =>
        s_kinds.SelectMany(static kind => Enumerable.Range(1, 4).Select(count => count * kind.Value)).Concat(s_rounds.Select(static round => round.Number));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x5B56A6));
        foreach (var round in s_rounds)
            scene.Stage<MN647_Stage>(stage =>
            {
                round.Room.At(Daytime.Night).AddTo(stage.Node);
                (stage.openingKey, stage.clearKey) = (round.Opening, round.Clear);
                stage.places = [.. s_kinds.Zip(Arrange.Row(3, PlacesApart), (kind, at) => Place(stage.Node, at.X, round.Number / kind.Value % 10, kind))];
            });
    }

    private static MN647_Place Place(Node stage, float x, int digit, (int Value, Color Color, Picture Thing, int Count, float Size, string Guide, string Touch) kind)
    {
        var node = new Node($"{kind.Value}", stage) { LocalPosition = new(x, 0, 0) };
        node.Picture(Cupboard(kind.Color), new(0, (UpperY + LowerY) / 2), order: 5);
        return node.Add<MN647_Place>(place =>
        {
            (place.value, place.guideKey, place.touchKey) = (kind.Value, kind.Guide, kind.Touch);
            place.jars = [.. Enumerable.Range(0, digit).Select(i => Jar(node, kind, PlaceOf(i, digit)))];
            var box = Things.Card("", kind.Color, BoxSize, BoxSize);
            place.box = node.Picture(box, new(0, BoxY), order: 10).Node;
            place.box.Name = $"box of {kind.Value}";
            place.box.Area(new(BoxSize));
            place.digit = place.box.Numeral(digit, default, 150, kind.Color, order: 11);
            place.frame = place.box.Picture(s_frame, default, order: 9).Node;
        });
    }

    private static PokeJar Jar(Node parent, (int Value, Color Color, Picture Thing, int Count, float Size, string Guide, string Touch) kind, Vector2 at)
    {
        var jar = PokeJar.Add(parent, kind.Thing, kind.Count, kind.Size, kind.Color, at, JarHeight, order: 10);
        jar.isHeavy = true;
        jar.Node.Area(new(JarsApart - 10, JarHeight));
        return jar;
    }

    /// <summary>Up to two on each shelf, the upper one first.</summary>
    private static Vector2 PlaceOf(int jar, int count)
    {
        var onShelf = jar < 2 ? System.Math.Min(2, count) : count - 2;
        return new(((jar % 2) - ((onShelf - 1) / 2f)) * JarsApart, jar < 2 ? UpperY : LowerY);
    }

    private static readonly Picture s_frame = Picture.Draw("frame of the next box", BoxSize + 44, BoxSize + 44, static p => p.Fill(Shape.Box(Rect.Around(default, new(BoxSize + 40)), 44), Colors.Yellow));

    /// <summary>Ten little stars that lie close together: ten such heaps fill a jar.</summary>
    private static Picture Ten() => Picture.Draw("ten stars", 200, 200, static p =>
    {
        foreach (var (row, count) in new[] { 3, 4, 3 }.Index())
            foreach (var at in Arrange.Row(count, 56))
                p.Draw(Pictures.Star, Rect.Around(at + new Vector2(0, (1 - row) * 60), new(66)));
    });

    /// <summary>Two shelves before a dark wall, so that the stars shine.</summary>
    private static Picture Cupboard(Color color) => Picture.Draw($"cupboard in {color}", 440, 560, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(436, 556)), 34), color.Darker(0.15f));
        p.Fill(Shape.Box(Rect.Around(default, new(404, 524)), 22), Color.Rgb(0x39407F));
        foreach (var y in new[] { UpperY, LowerY })
            p.Fill(Shape.Box(Rect.Around(new(0, y - ((UpperY + LowerY) / 2) - (JarHeight / 2) - 6), new(420, 22)), 6), color);
    });
}
