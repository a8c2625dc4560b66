namespace Tovana.Engine;

/// <summary>The layers in which a camera draws, from the back.</summary>
public static class SortingLayers
{
    public const string Default = "Default";
    public const string Background = "Background";
    public const string Midground = "Midground";
    public const string Object = "Object";
    public const string Foreground = "Foreground";

    private const int OrderRange = 1 << 16;

    private static readonly string[] s_order = [Default, Background, Midground, Object, Foreground];

    /// <summary>The layer's place from the back; an unknown one counts as the default.</summary>
    public static int IndexOf(string layer) => Math.Max(0, Array.IndexOf(s_order, layer));

    /// <summary>A layer and an order as one number, which is larger for what lies further in front.</summary>
    internal static int KeyOf(int layerIndex, int order) => (layerIndex * OrderRange) + order;
}
