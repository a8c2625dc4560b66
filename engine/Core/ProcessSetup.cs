using System.Globalization;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>What holds for the whole process before anything runs: one culture, drawing made ready, and streams on the game's clock, frames and log.</summary>
internal static class ProcessSetup
{
#pragma warning disable CA2255 // Texts and streams are used from everywhere; there is no earlier common place.
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Run()
    {
        // Numbers and letters must not depend on the computer's language: Turkish has other capitals, German other commas.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        // Before its first stroke Skia looks for the computer's fonts; the app can start meanwhile.
        new Thread(FindFonts) { IsBackground = true }.Start();
        ObservableSystem.DefaultTimeProvider = GameTimeProvider.Scaled;
        ObservableSystem.DefaultFrameProvider = GameFrameProvider.Update;
        ObservableSystem.RegisterUnhandledExceptionHandler(static error =>
        {
            if (Game.IsRunning)
                Game.Current.Log.Exception(error, "Stream");
        });
    }

    private static void FindFonts()
    {
        try
        {
            new SKPaint().Dispose();
        }
        catch (Exception error) when (error is TypeInitializationException or DllNotFoundException)
        {
            // Where Skia is missing, the app still says so.
        }
    }
}
