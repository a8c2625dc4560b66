namespace Tovana.Contents.Logic.LR614;

/// <summary>A machine that changes whoever stands in its cabin. Its card tells how.</summary>
public sealed class LR614_Machine : Component
{
    private const float DoorSeconds = 0.6f, PrintSeconds = 0.45f, HeardAfter = 0.3f, ClatterSeconds = 1, FriendSize = 0.92f;

    private Node _left = null!, _right = null!, _card = null!;
    private Node[] _gears = [];

    /// <summary>Who stands in it: at first white, and at last changed.</summary>
    public SkeletonRenderer Friend { get; private set; } = null!;

    private SkeletonRenderer _changed = null!;
    private Node _lampOn = null!;

    /// <param name="friend">Who is in the cabin, in white.</param>
    internal static LR614_Machine Add(Node stage, Color color, ShapeFriend friend, Ware ware, Look look, Vector2 floor, int order)
    {
        var machine = new Node("machine", stage) { LocalPosition = new(floor, 0) }.Add<LR614_Machine>();
        var (node, cabin) = (machine.Node, new Vector2(MachineParts.CabinX, MachineParts.CabinFloor + (MachineParts.DoorHeight / 2)));
        node.Picture(MachineParts.Inside, cabin, MachineParts.DoorHeight, order);
        var feet = new Vector2(MachineParts.CabinX, MachineParts.CabinFloor + 22);
        machine.Friend = node.Figure((friend with { Color = Look.White.Color }).Make(), feet, FriendSize, order + 1);
        machine._changed = node.Figure((friend with { Color = look.Color, Pattern = look.Pattern }).Make(), feet, FriendSize, order + 1);
        machine._changed.Node.IsSwitchedOn = false;
        (machine._left, machine._right) = (Door(-1), Door(1));
        machine._gears = [.. new[] { -560f, -440, 40 }.Select((x, i) => node.Picture(MachineParts.Gear(color.Darker(0.15f + (i * 0.08f))), new(x, MachineParts.Height + (i == 1 ? 24 : 4)), i == 1 ? 130 : 180, order + 2).Node)];
        var lamp = new Vector2(MachineParts.CabinX, MachineParts.Height + 46);
        // It looks like a button, and so does much on the card.
        OnlyShown.Add(node.Picture(MachineParts.Lamp(false), lamp, 130, order + 2).Node, LR614_SoundKey.IsLamp);
        machine._lampOn = node.Picture(MachineParts.Lamp(true), lamp, 130, order + 3).Node;
        machine._lampOn.IsSwitchedOn = false;
        node.Picture(MachineParts.Body(color), new(0, MachineParts.Height / 2), MachineParts.Height, order + 5);
        machine._card = new Node("card", node) { LocalPosition = new(MachineParts.Slot, 0) };
        OnlyShown.Add(machine._card.Picture(MachineParts.Card(ware, look), new(0, -MachineParts.PaperHeight / 2), MachineParts.PaperHeight, order + 6).Node, LR614_SoundKey.IsCard);
        machine._card.LocalScale = new(1, 0, 1);
        return machine;

        Node Door(int side)
        {
            var door = node.Picture(MachineParts.Door(color), cabin + new Vector2(side * MachineParts.DoorWidth / 2, 0), MachineParts.DoorHeight, order + 4).Node;
            door.LocalScale = new(-side, 1, 1);
            return door;
        }
    }

    public Task Open() => Slide(MachineParts.DoorWidth);

    public Task Close() => Slide(-MachineParts.DoorWidth);

    /// <summary>The card comes out, in two jerks. One hears it when one can see what is on it.</summary>
    public async Task Print()
    {
        await Jerk(0.5f);
        var whole = Jerk(1);
        await Wait.Seconds(HeardAfter, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(LR614_SoundKey.questionOn);
        await whole;
    }

    /// <summary>Clatters behind closed doors. Who comes out looks like the thing on the card.</summary>
    public async Task Change()
    {
        foreach (var (i, gear) in _gears.Index())
            gear.TurnLocalTo(i == 1 ? -360 : 360, ClatterSeconds).Ease(Ease.InOutSine);
        Shake(5);
        await Wait.Seconds(ClatterSeconds / 2, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(LR614_SoundKey.changeCha);
        _lampOn.IsSwitchedOn = true;
        await Wait.Seconds(ClatterSeconds / 2, Lifetime.Token);
        Friend.Node.IsSwitchedOn = false;
        Friend = _changed;
        Friend.Node.IsSwitchedOn = true;
    }

    public void PointAtCard() => _card.Pulse(1.06f);

    private void Shake(int times = 1) => Node.Pulse(new Vector2(1.008f, 0.985f), ClatterSeconds / 5, times);

    private Task Jerk(float part)
    {
        Shake();
        return _card.ScaleTo(new Vector3(1, part, 1), PrintSeconds).Ease(Ease.OutBack).Finished(Lifetime.Token);
    }

    private async Task Slide(float way)
    {
        SoundLoader.PlaySfxFromKey(LR614_SoundKey.door);
        _left.MoveBy(new(-way, 0), DoorSeconds).Ease(Ease.InOutSine);
        await _right.MoveBy(new(way, 0), DoorSeconds).Ease(Ease.InOutSine).Finished(Lifetime.Token);
    }
}
