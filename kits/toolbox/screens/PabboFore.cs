namespace Tovana.Modules.Pabbo.Screens;

/// <summary>Stands on the canvas that lies over everything in a scene, so that others find it.</summary>
public sealed class PabboFore : Component
{
    /// <summary>Null in a scene without one.</summary>
    public static Canvas? Front => Game.Current.Scenes.Find<PabboFore>()?.Node.Find<Canvas>();
}
