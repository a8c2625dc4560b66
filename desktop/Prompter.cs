using System.Globalization;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.Common;
using Tovana.Common.Script.Manager.Popup;
using Tovana.Lobby.Entry.Script;

namespace Tovana.Desktop;

/// <summary>
/// Says in the terminal where in the window a child who has understood would tap next. Somebody outside can do it then, with the pointer
/// of the window system.
/// </summary>
internal sealed class Prompter(Game game, Window window)
{
    private const float SecondsBetweenTaps = 0.7f;

    private double _next;
    private bool _isOpen;

    public void Look()
    {
        if (game.Clock.RealTime < _next)
            return;
        _next = game.Clock.RealTime + SecondsBetweenTaps;
        if (game.Scenes.Find<AbstractEntry>() is null && game.Scenes.Find<EntryMain>() is null)
            return;
        if (!_isOpen)
            Console.WriteLine("open");
        _isOpen = true;
        if (PopupManager.Current?.Popup is NextSceneSelectionPopupOption)
            Console.WriteLine("over");
        else if (NextThing() is { } thing && game.Input.FindTargets().FirstOrDefault(target => target.Kind == PointerTargetKind.Tap && target.IsReachable && target.Node == thing) is { Node: not null } next)
            Say(next.Point);
    }

    private Node? NextThing() => game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).OfType<Move.Tap>().FirstOrDefault()?.Thing;

    private void Say(Vector2 point)
    {
        var size = window.PixelSize;
        var (first, last) = (game.Screen.FromWindow(Vector2.Zero, size), game.Screen.FromWindow(size, size));
        var place = (point - first) / (last - first) * size / window.PixelDensity;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"tap {place.X:0} {place.Y:0}"));
    }
}
