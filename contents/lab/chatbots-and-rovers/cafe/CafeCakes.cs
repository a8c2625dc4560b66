/*
 * Builds both cakes from the same shared parts, which one method stacks from the foot of the
 * picture upwards; only sponge, cream and topping differ.
 */
namespace Tovana.Contents.Exp;

/// <summary>The two cakes that Vezez's guests like: white with strawberries, and brown with chocolate.</summary>
internal static class CafeCakes
{
    private const float Width = 330, Height = 280, Layer = 250, Foot = -Height / 2;

    public static Picture Strawberry { get; } = Draw("strawberry cake", Color.Rgb(0xF9C6C9), Color.Rgb(0xFFF9EE), Pictures.Get("strawberry"));

    public static Picture Chocolate { get; } = Draw("chocolate cake", Color.Rgb(0xA8673F), Color.Rgb(0x6B3B26), Pictures.Get("chocolate bar"));

    private static Picture Draw(string name, Color sponge, Color cream, Picture topping) => Picture.Draw(name, Width, Height, p =>
    {
        Put(Cakes.Stand, Foot + (Cakes.StandHeight / 2));
        // Parts are placed by their middle, hence the half heights. Each layer sinks 4 into what
        // is below it, so the second one is lowered by 8 in all and no gap shows.
        Put(Cakes.Layer(Layer, sponge, cream), Foot + Cakes.StandHeight + (Cakes.LayerHeight / 2) - 4);
        Put(Cakes.Layer(Layer, sponge, cream), Foot + Cakes.StandHeight + (Cakes.LayerHeight * 1.5f) - 8);
        // The middle of the topping lies 26 above the upper layer's top, which is at two layer
        // heights less 8.
        Put(Cakes.Row(topping), Foot + Cakes.StandHeight + (Cakes.LayerHeight * 2) + 18);

        void Put(Picture part, float y) => p.Draw(part, Rect.Around(new(0, y), part.Size));
    });
}
