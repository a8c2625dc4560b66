namespace Tovana.SchoolDebug.Panel;

/// <summary>A column of buttons for the lecture, one for the app, and one for the host's double where it stands in for the host.</summary>
internal sealed class CaseTable : Component
{
    private const float Gap = 2, Width = 205;

    private readonly List<(Image Button, Func<bool> IsOn)> _switches = [];

    public static void AddTo(Component column)
    {
        var row = column.Row(Gap, "Cases");
        (row.FitsHeight, row.Align) = (true, new(0, 1));
        var table = row.Node.Add<CaseTable>();
        var first = table.Add(row, LectureCases.All);
        var speed = first.ToolButton("Speed", static () => { });
        // It has to go on while the panel is hidden.
        column.Node.FindAbove<DebugManager>()!.Node.Add<DebugSpeedUp>(own => (own.speedUpToggleButton, own.speedUpToggleButtonText) = (speed.Node.Get<Button>()!, speed.Node.Find<TextGraphic>()));
        table.Add(row, AppCases.All);
        if (column.Game.Services.Find<HostBinding>() is null)
            table.Add(row, HostCases.All);
    }

    protected override void OnUpdate()
    {
        foreach (var (button, isOn) in _switches)
            button.Color = isOn() ? Palette.Green : Palette.Violet;
    }

    private LineLayout Add(Component row, IEnumerable<Case> cases)
    {
        var column = row.Column(Gap);
        (column.FitsHeight, column.FillsAcross, column.Rect.Size) = (true, true, new(Width, 0));
        foreach (var one in cases)
        {
            var button = column.ToolButton(one.Name, () =>
            {
                // A page that a case opens is answered before the next one is tried.
                if (one.IsOn is null)
                    DebugManager.Instance.IsOpen = false;
                one.Try();
            });
            if (one.IsOn is { } isOn)
                _switches.Add((button, isOn));
        }
        return column;
    }
}
