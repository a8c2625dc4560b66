namespace Tovana.Engine;

/// <summary>The layers by which cameras, rays and contacts choose nodes.</summary>
public static class Layers
{
    public const int Default = 0;
    public const int Interface = 5;

    private static readonly string[] s_names = ["Default", "TransparentFX", "Ignore Raycast", "", "Water", "UI"];

    /// <summary>The number of a named layer, or -1.</summary>
    public static int Find(string name) => Array.IndexOf(s_names, name);

    /// <summary>The mask that holds just these layers.</summary>
    public static int Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0;
        foreach (var layer in layers)
            mask |= 1 << layer;
        return mask;
    }
}
