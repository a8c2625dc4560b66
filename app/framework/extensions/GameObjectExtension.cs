namespace Tovana.Common.Extensions;

/// <summary>Changes a node and all below it.</summary>
public static class GameObjectExtension
{
    /// <summary>Moves all to the layer of this name; a name that no layer has is reported, and all stay where they are.</summary>
    public static void ExSetLayerInChildren(this Node gameObject, string layerName)
    {
        var layer = Layers.Find(layerName);
        if (layer < 0)
        {
            FWDebug.LogError($"There is no layer \"{layerName}\".");
            return;
        }
        foreach (var node in gameObject.Tree())
            node.Layer = layer;
    }
}
