using static Tovana.Modules.Common.Plavo.Lecture.Coding.CodingPieces;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.When;

/// <summary>Puts the scripts of a <see cref="WhenStage"/> into it.</summary>
public static class WhenPieces
{
    private const float HeadSize = 116, Edge = 14;

    /// <summary>One to three scripts, each behind what begins it, with the palette below them.</summary>
    /// <param name="stage">The stage.</param>
    /// <param name="starts">What begins each of them.</param>
    /// <param name="room">How many blocks fit into each.</param>
    /// <param name="kinds">The blocks of the palette.</param>
    public static void AddScripts(this WhenStage stage, IReadOnlyList<ScriptStart> starts, int room, params IReadOnlyList<BlockKind> kinds)
    {
        var panel = AddEmptyPanel(stage);
        var width = HeadSize + (room * SlotApart) + (2 * Edge);
        stage.Scripts = [.. starts.Zip(Arrange.Row(starts.Count, width + BetweenTrays), (start, at) => Add(panel, start, at.X, width, room))];
        Begin<WhenController>(stage, kinds, controller => (controller.scripts, controller.simulationBlock) = (stage.Scripts, Ghost(panel)));
    }

    private static WhenScript Add(Node panel, ScriptStart start, float x, float width, int room)
    {
        var line = Tray(panel, x - (width / 2), x + (width / 2));
        var places = new Node("places", panel) { LocalPosition = new(x + (HeadSize / 2), TrayY, 0) };
        LimitRoom(line, room, places, room);
        line.Node.LocalPosition = places.LocalPosition;
        var at = new Vector2(x - (width / 2) + Edge + (HeadSize / 2), TrayY);
        var button = start.IsButton ? CodingButton.Add(panel, start.Look, at, HeadSize) : null;
        var script = line.Node.Add<WhenScript>();
        (script.Event, script.Line, script.Button, script.Bar) = (start.Event, line, button, Bar(panel));
        script.Head = button?.Node ?? panel.Picture(start.Look, at, HeadSize - 16).Node;
        return script;
    }
}
