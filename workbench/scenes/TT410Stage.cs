namespace Tovana.SchoolDebug.Scenes;

public sealed class TT410Stage : ToolStage
{
    private const float Ground = -330, Height = 620;

    private SkeletonRenderer? _figure;
    private Node _pointer = null!;
    private bool _looks;
    private int _skin;
    private float _speed = 1;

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
        Button("by chance", MoveByChance);
        Button("next skin", ChangeSkin);
        Button("faster", () => SetSpeed(_speed * 1.5f));
        Button("slower", () => SetSpeed(_speed / 1.5f));
        Button("other side", () => _figure!.Node.LocalScale *= new Vector3(-1, 1, 1));
        Button("look after the pointer", () => _figure!.LookAt((_looks = !_looks) ? _pointer : null));
        Show(Cast.Bimo);
        return Task.CompletedTask;
    }

    protected override void OnUpdate()
    {
        if (_looks && Game.Screen.MainCamera is { } camera)
            _pointer.Position = camera.ScreenToWorld(Game.Input.Position);
    }

    private void Show(SkeletonData data)
    {
        _figure?.Node.Destroy();
        (_figure, _looks, _skin) = (Node.Figure(data, new(0, Ground), height: Height), false, 0);
        SetSpeed(1);
        Text = data.Name;
        List(data.Animations.Select(movement => (movement.Name, (Action)(() => Move(movement.Name)))), isRight: true);
    }

    private void SetSpeed(float speed)
    {
        _figure!.TimeScale = _speed = speed;
        Text = string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{_figure.Data!.Name}: {speed:0.##} times as fast");
    }

    private void Move(string name)
    {
        _figure!.State.Set(0, name, loop: true);
        Text = $"{_figure.Data!.Name}: {name}";
    }

    private void MoveByChance()
    {
        var names = _figure!.Data!.Animations.Select(static movement => movement.Name).ToArray();
        _figure.State.Clear(0);
        _figure.Node.GetOrAdd<MonoSpineController>().AddRandomAnimationLoop(names);
        Text = $"{_figure.Data.Name}: any of {names.Length}, one after the other";
    }

    private void ChangeSkin()
    {
        var skins = _figure!.Data!.Skins;
        _skin = (_skin + 1) % skins.Count;
        _figure.Skeleton.SetSkin(skins[_skin].Name);
        Text = $"{_figure.Data.Name}: skin {skins[_skin].Name}";
    }
}
