using System.Runtime.CompilerServices;

namespace Tovana.Engine;

/// <summary>Puts streams on the game's clock, frames and log before anything uses them.</summary>
internal static class StreamSetup
{
#pragma warning disable CA2255 // Streams are used from everywhere; there is no earlier common place.
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Run()
    {
        ObservableSystem.DefaultTimeProvider = new GameTimeProvider();
        ObservableSystem.DefaultFrameProvider = GameFrameProvider.Update;
        ObservableSystem.RegisterUnhandledExceptionHandler(static error =>
        {
            if (Game.IsRunning)
                Game.Current.Log.Exception(error, "Stream");
        });
    }
}
