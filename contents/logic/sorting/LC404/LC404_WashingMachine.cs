namespace Tovana.Contents.Logic.LC404;

/// <summary>A washing machine with eyes. What one gives it lies in its drum, and goes round and round in the end.</summary>
public sealed class LC404_WashingMachine : SortPlace
{
    private const float WashingMachineJumpPower = 100, WashingMachineJumpDuration = 0.5f, WashSeconds = 3, Turns = 3, Shrink = 0.75f, Talking = 0.05f;
    private const int ClothOrder = 10, WaterOrder = 90, FrontOrder = 100;

    /// <summary>Where things lie in the drum, one after the other.</summary>
    private static readonly Vector2[] s_clothPositions = [new(-45, -55), new(50, -45), new(0, 30), new(-70, 15)];

    private BlinkingEyes _eyes = null!;
    private Node _water = null!;
    private ParticleSystem _bubbles = null!;
    private Chatter _chatter = null!;

    /// <summary>What turns with the drum.</summary>
    private Node _rotator = null!;

    private int _count;

    /// <summary>It stands on its place.</summary>
    public static LC404_WashingMachine Add(Node parent, Color color, Vector2 at, int order)
    {
        var machine = new Node("washing machine", parent) { LocalPosition = new(at.X, at.Y + (MachineLook.Height / 2), 0) }.Add<LC404_WashingMachine>(static machine => machine.SizeOf = static _ => Shrink);
        var node = machine.Node;
        node.Area(new(MachineLook.Width, MachineLook.Height));
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        node.Picture(MachineLook.Body(color), default, MachineLook.Height + 20);
        machine._eyes = BlinkingEyes.Add(node, MachineLook.Eyes, 62, order: 2);
        machine._rotator = new Node("drum", node) { LocalPosition = new(MachineLook.Drum, 0) };
        machine._rotator.Picture(MachineLook.Inside, default, order: 3);
        machine._water = node.Picture(MachineLook.Water, MachineLook.Drum, order: WaterOrder).Node;
        var door = node.Picture(MachineLook.Door, MachineLook.Drum, order: FrontOrder).Node;
        machine._chatter = node.Add<Chatter>(chatter => chatter.Move = open => door.LocalScale = new(1 + (open * Talking)));
        machine._bubbles = parent.Effect(Particles.Bubbles with { Loops = false, Duration = WashSeconds, Rate = 16 }, order: order + 20);
        machine._water.IsSwitchedOn = false;
        return machine;
    }

    public override async Task TakeIn(Node thing)
    {
        _eyes.Laugh(true);
        await thing.JumpTo(_rotator.Position, WashingMachineJumpPower, WashingMachineJumpDuration).Finished(Lifetime.Token);
        thing.SetParent(_rotator);
        foreach (var renderer in thing.FindAll<Renderer>())
            renderer.SortingOrder = ClothOrder + (2 * _count) + (renderer.Node == thing ? 0 : 1);
        thing.TurnLocalTo(Game.Random.Range(0f, 360), 0.3f);
        await thing.MoveLocalTo(s_clothPositions[_count++ % s_clothPositions.Length], 0.3f).Finished(Lifetime.Token);
        _eyes.Laugh(false);
    }

    public override void Speak() => _chatter.Begin();

    /// <summary>Fills itself with water, and turns until everything is clean.</summary>
    public async Task Wash()
    {
        SoundLoader.PlaySfxFromKey(LC404_SoundKey.washingmachine_stageclear_1);
        SoundLoader.PlaySfxFromKey(LC404_SoundKey.washingmachine_stageclear_2);
        _eyes.Laugh(true);
        _water.ExFadeActive(true, 0.4f);
        _bubbles.PlayOnce(_rotator.Position);
        Node.ShakePlace(new(7, 3), WashSeconds, count: 40);
        foreach (var mud in _rotator.FindAll<Renderer>().Where(static renderer => renderer.Node.Name == Mud.Name))
            mud.Node.ExFadeActive(false, WashSeconds - 0.5f);
        await _rotator.SpinBy(-360 * Turns, WashSeconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
        _water.ExFadeActive(false, 0.4f);
        _eyes.Laugh(false);
    }
}
