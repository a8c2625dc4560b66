using static Tovana.Contents.Math.MO572.Scripts.MO572_SoundKey;

namespace Tovana.Contents.Math.MO572;

/// <summary>A juice shop: fruit and vegetables are picked, go into two mixers, and become juice.</summary>
public sealed class MO572Scene : TwoKindsScene
{
    protected override (Picture Before, Picture After) Place(Picture kind, int count, Color color) => (Mixer.Empty(color), Mixer.Full(color, kind.Name switch
    {
        "carrot" => Colors.Orange,
        "lemon" => Colors.Yellow,
        _ => Color.Rgb(0xE8405A),
    }));

    protected override Func<int, Vector2>? Seen => Mixer.Spot;

    protected override Picture? Lid(Color color) => Mixer.Lid(color);

    protected override Picture? Answer => s_bottle;

    protected override bool RingsEach => true;

    protected override (float[] Gather, float[] Split, float[] Whole, float[] Part) Beats => ([0.5f, 0.8f], [1, 0.8f], [0.5f, 0.8f], [0.8f, 0.6f]);

    /// <summary>A bright edge, and soil around what grows in the ground.</summary>
    protected override Node[] Marks(SpriteRenderer thing)
    {
        const float Edge = 5;
        var (picture, scale, order) = (thing.Sprite!.Picture!, thing.Sprite.PixelsPerUnit, thing.SortingOrder);
        var edge = picture.Sticker(Color.White, Edge * scale);
        var edged = thing.Node.Picture(edge, default, edge.Size.Y / scale, order - 1).Node;
        return picture.Name is "carrot" or "tomato"
            ? [edged, thing.Node.Picture(s_soil, new(0, -picture.Size.Y / scale / 2), order: order + 1).Node]
            : [edged];
    }

    protected override void Build()
    {
        var (eight, nine) = (new Kinds(("carrot", 3), ("tomato", 5)), new Kinds(("lemon", 4), ("strawberry", 5)));
        var (pig, monkey) = (Guests.Get("pig"), Guests.Get("monkey"));
        var scene = Begin(Color.Rgb(0xFFD0B0));
        Gather(scene, Backdrops.CropField, Color.Rgb(0xA9744A), pig, eight, kr_mo572_na3_01, kr_mo572_na3_02, kr_mo572_na3_03);
        Sort(scene, Backdrops.Kitchen, Color.Rgb(0xF3D2A2), pig, eight, kr_mo572_na3_06, kr_mo572_na3_07, kr_mo572_na3_08, RedCarrots, GreenTomatoes);
        Bond(scene, Backdrops.Cafe, Cast.Bimo, eight, asksWhole: true, [7, 9], kr_mo572_na3_11, kr_mo572_na3_12, kr_mo572_na3_15);
        Bond(scene, Backdrops.Park, Cast.Dodu, eight, asksWhole: false, [4, 6], kr_mo572_na3_17, Tomatoes, kr_mo572_na3_20);
        Gather(scene, Backdrops.Orchard, Color.Rgb(0x8DBB5A), monkey, nine, kr_mo572_na3_04, PickFruit, kr_mo572_na3_05);
        Sort(scene, Backdrops.Beach, Color.Rgb(0xF6D79B), monkey, nine, kr_mo572_na3_09, MixFruit, kr_mo572_na3_10, RedLemons, GreenStrawberries);
        Bond(scene, Backdrops.Cafe, Cast.Veziz, nine, asksWhole: true, [8, 10], Fruit, kr_mo572_na3_18, kr_mo572_na3_16);
        Bond(scene, Backdrops.Beach.At(Daytime.Evening), Cast.Komi, nine, asksWhole: false, [3, 6], NineFruits, Strawberries, kr_mo572_na3_21);
    }

    private static readonly Picture s_soil = Picture.Draw("soil around a plant", 130, 46, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(126, 42))), Color.Rgb(0x7C4F2E));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 5), new(104, 26))), Color.Rgb(0x8F6040));
    });

    /// <summary>A bottle of juice with room for a number.</summary>
    private static readonly Picture s_bottle = Picture.Draw("bottle of juice", 170, 200, static p =>
    {
        p.Solid(Craft.Box(0, 76, 62, 40, 10), Colors.Orange, 7);
        p.Fill(Craft.Box(0, 92, 74, 16, 6), Colors.Red);
        p.Solid(Craft.Box(0, -14, 158, 156, 40), Colors.Orange, 10);
        p.Fill(Craft.Box(0, -2, 158, 104, 10), Color.White);
        p.Fill(Craft.Box(-62, 50, 12, 26, 6), Color.White.WithAlpha(0.6f));
    });
}
