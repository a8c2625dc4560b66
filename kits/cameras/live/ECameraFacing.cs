namespace Tovana.Modules.LiveCameraManager;

/// <summary>Where a camera looks: at the child, or away from it.</summary>
public enum ECameraFacing
{
    None,
    Front,
    Back,
}
