namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Somebody hops right through a field of things, to wherever the child likes, and the line behind it splits them in two.</summary>
public sealed class CutStage : GroupsStage
{
    private const float Apart = 70, MoveSeconds = 1, CheerSeconds = 1.5f, LookSeconds = 0.5f;

    public LoosePiece hero = null!;
    public DropPlace[] places = [];
    public Node[] things = [];

    /// <summary>The line behind the hero, one unit long.</summary>
    public Node line = null!;

    private Vector3 _start;
    private int[] _parts = [];

    protected override bool IsSplit => true;

    protected override async Task Cheer()
    {
        await Pause(CheerSeconds);
        SoundLoader.PlayFromKey(Joining_SoundKey.mn607_08_pop);
        ShowParts(_parts);
        await Pause(LookSeconds);
        await hero.HopAway(Visit);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _start = hero.Node.LocalPosition;
        line.IsSwitchedOn = false;
        foreach (var tag in tags)
            tag.Node.IsSwitchedOn = false;
        hero.Hops("jump");
        hero.OnDragEvent += (_, _) => Draw(hero.Node.LocalPosition);
        hero.Dropped += Judge;
        hero.CameHome += () => line.IsSwitchedOn = false;
    }

    private void Draw(Vector3 to)
    {
        var way = to - _start;
        line.IsSwitchedOn = true;
        line.LocalPosition = (_start + to) / 2;
        line.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        line.LocalScale = new(MathF.Max(1, way.Length()), 1, 1);
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            line.IsSwitchedOn = false;
            MissAndHelp();
            return;
        }
        hero.Act("clear");
        Hit();
        SoundLoader.PlayFromKey(Hops_SoundKey.moveObj);
        var end = drop.Place!.Node.LocalPosition;
        Draw(end);
        var way = end - _start;
        var left = 0;
        foreach (var thing in things)
        {
            var to = thing.LocalPosition - _start;
            var isLeft = (way.X * to.Y) - (way.Y * to.X) > 0;
            left += isLeft ? 1 : 0;
            thing.MoveBy(new(isLeft ? -Apart : Apart, 0), MoveSeconds).Ease(Ease.OutBack);
        }
        _parts = [left, whole - left];
        Finish(_parts).Forget();
    }
}
