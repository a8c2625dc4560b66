/*
 * Shows one figure at a time and plays its animations. Show replaces the figure, resets look, skin
 * and speed, listens to the new animation state and lists that figure's movements. The buttons
 * work on _figure, so Run ends with a first Show. OnUpdate writes the text anew from the state,
 * along with the last event that Hear kept.
 */
using System.Globalization;

namespace Tovana.SchoolDebug.Scenes;

public sealed class TT410Stage : ToolStage
{
    private const float Ground = -330, Height = 620;

    private SkeletonRenderer? _figure;
    private Node _pointer = null!;
    private bool _looks, _queues;
    /// <summary>
    /// The speed while it moves; it is kept during a stop, so that going on can return to it.
    /// </summary>
    private float _speed = 1;

    /// <summary>What it wears, and what was told last of its animations.</summary>
    private string _skin = "", _heard = "";

    /// <summary>
    /// Pairs a name with a way to get the data, so the list needs only the names and a figure is
    /// fetched when it is chosen.
    /// </summary>
    private static IEnumerable<(string Name, Func<SkeletonData> Get)> Figures =>
    [
        .. Cast.All.Select(static friend => (friend.Name, (Func<SkeletonData>)(() => friend))),
        .. Guests.Names.Select(static name => (name, (Func<SkeletonData>)(() => Guests.Get(name)))),
        .. Animals.Names.Select(static name => (name, (Func<SkeletonData>)(() => Animals.Get(name)))),
        .. Vehicles.Names.Select(static name => (name, (Func<SkeletonData>)(() => Vehicles.Get(name)))),
    ];

    protected override Task Run()
    {
        _pointer = new Node("pointer", Node);
        List(Figures.Select(figure => (figure.Name, (Action)(() => Show(figure.Get())))));
        Button("at once, or after the last", () => _queues = !_queues);
        Button("by chance", MoveByChance);
        // A time scale of 0 is what counts as stopped.
        Button("stop, or go on", () => _figure!.TimeScale = _figure.TimeScale == 0 ? _speed : 0);
        // Also sets a stopped figure going, because SetSpeed writes the time scale too.
        Button("faster", () => SetSpeed(_speed * 1.5f));
        Button("slower", () => SetSpeed(_speed / 1.5f));
        Button("next skin", ChangeSkin);
        // Mirrors the figure by turning the sign of its x scale; a second press turns it back.
        Button("other side", () => _figure!.Node.LocalScale *= new Vector3(-1, 1, 1));
        // Flips _looks first and then passes the pointer, or null to end the looking.
        Button("look after the pointer", () => _figure!.LookAt((_looks = !_looks) ? _pointer : null));
        Show(Cast.Bimo);
        return Task.CompletedTask;
    }

    protected override void OnUpdate()
    {
        // The figure was given this node to look at, so moving the node is enough to lead its
        // eyes.
        if (_looks && Game.Screen.MainCamera is { } camera)
            _pointer.Position = camera.ScreenToWorld(Game.Input.Position);
        if (_figure is not { State: var state })
            return;
        var now = state.Current() is { } entry ? string.Create(CultureInfo.InvariantCulture, $"{entry.Name} {entry.AnimationTime:0.0} of {entry.Duration:0.0} s") : "nothing";
        Text = string.Create(CultureInfo.InvariantCulture, $"""
            {_figure.Data!.Name}{_skin}: {now}, {_figure.TimeScale:0.##} times as fast{(state.Next() is { } next ? $", then {next.Name}" : "")}
            {(_queues ? "The next one waits for the end of this one." : "The next one begins at once.")} {_heard}
            """);
    }

    private void Show(SkeletonData data)
    {
        // The old figure goes first, so two never stand in the same place; at the first call there
        // is none.
        _figure?.Node.Destroy();
        (_figure, _looks, _skin, _heard) = (Node.Figure(data, new(0, Ground), height: Height), false, "", "");
        // Needs the new _figure, and brings _speed and its time scale to 1 together.
        SetSpeed(1);
        var state = _figure.State;
        state.Start += entry => Hear(entry, "begins");
        state.Complete += entry => Hear(entry, "is at its end");
        state.End += entry => Hear(entry, "is gone");
        state.Event += Hear;
        // Made anew for each figure, since the names belong to its own data.
        List(data.Animations.Select(movement => (movement.Name, (Action)(() => Move(movement.Name)))), isRight: true);
    }

    private void Hear(TrackEntry entry, string what) => _heard = $"Heard: {entry.Name} {what}.";

    private void SetSpeed(float speed) => _figure!.TimeScale = _speed = speed;

    private void Move(string name)
    {
        if (_queues)
            _figure!.State.Add(0, name, loop: true);
        else
            _figure!.State.Set(0, name, loop: true);
    }

    private void MoveByChance()
    {
        // Empties the track, so that no movement set or queued earlier stays in it.
        _figure!.State.Clear(0);
        // Pressed again, it uses the controller that is already on the node.
        _figure.Node.GetOrAdd<MonoSpineController>().AddRandomAnimationLoop([.. _figure.Data!.Animations.Select(static movement => movement.Name)]);
    }

    private void ChangeSkin()
    {
        var skins = _figure!.Data!.Skins.Select(static skin => skin.Name).ToList();
        // A skin that is not in the list gives -1, and so leads to the first one. After the last
        // the remainder wraps: with 3 skins, (2 + 1) % 3 is 0.
        var next = skins[(skins.IndexOf(_figure.Skeleton.Skin?.Name ?? "") + 1) % skins.Count];
        _figure.Skeleton.SetSkin(next);
        // The comma is part of the value because OnUpdate writes it straight after the figure's
        // name.
        _skin = $", {next}";
    }
}
