namespace Tovana.Common.Script.Manager.API.NativeAPI;

/// <summary>What an Android device lets the app reach by name. The program that runs there puts it among the game's services.</summary>
public interface IAndroidSystem
{
    /// <summary>The host that the app runs in.</summary>
    IAndroidObject CurrentActivity { get; }

    /// <summary>How the screen is held, see <see cref="UIOrientationType"/>; anything else when it isn't known.</summary>
    int ScreenOrientation { get; }
}
