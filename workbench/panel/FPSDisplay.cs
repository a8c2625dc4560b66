/*
 * Switches a readout of frame time and memory on and off. Switch looks for a living FPSDisplay in
 * the scenes; if it finds one it destroys its node, else it builds an overlay canvas and adds the
 * component to that canvas's own node. Destroying that one node therefore takes the text along,
 * and no separate flag is kept.
 */
using System.Globalization;

namespace Tovana.SchoolDebug.Panel;

/// <summary>Tells in a corner of the screen how long each frame takes, and how much memory is in use.</summary>
internal sealed class FPSDisplay : Component
{
    private const float TextSize = 30, Edge = 20;

    private static readonly Color s_color = Color.Rgb(0xFF00FF);

    private TextGraphic _text = null!;

    public static FPSDisplay? Current => Game.Current.Scenes.Find<FPSDisplay>();

    public static void Switch()
    {
        if (Current is { } shown)
        {
            shown.Node.DestroyNow();
            return;
        }
        var canvas = UiNodes.Canvas("Frames", CanvasMode.Overlay, UiOrder.Cover + 1001);
        Game.Current.Scenes.Keep(canvas.Node);
        var text = canvas.Text("", TextSize, s_color).Place(Corner.TopLeft, new(350, -Edge - (2.5f * TextSize)), new(640, 5 * TextSize));
        (text.IsTarget, text.Style) = (false, text.Style with { Align = new(0, 1) });
        canvas.Node.Add<FPSDisplay>(own => own._text = text);
    }

    protected override void OnUpdate()
    {
        var step = Game.Clock.RealStep;
        // A step of 0 would make the division infinite, so it is told as 0 fps; a step of 0.02 s
        // gives 20.0 ms (50 fps).
        _text.Text = string.Create(CultureInfo.InvariantCulture, $"""
            {step * 1000:0.0} ms ({(step > 0 ? 1 / step : 0):0} fps)
            Objects {Size(GC.GetTotalMemory(forceFullCollection: false))} of {Size(GC.GetGCMemoryInfo().TotalCommittedBytes)}
            Process {Size(Environment.WorkingSet)}
            """);
    }

    private static string Size(long bytes) => FileUtil.ToHumanReadableFileSize(bytes, 2);
}
