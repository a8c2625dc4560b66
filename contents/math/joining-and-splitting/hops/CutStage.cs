namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>The child draws a line right through a field of things, to wherever it likes. Somebody hops along it, and it splits them in two.</summary>
public sealed class CutStage : GroupsStage
{
    private const float Apart = 70, MoveSeconds = 1, HopSeconds = 1.5f, HopHeight = 90, LookSeconds = 0.5f;
    private const int Hops = 3;

    /// <summary>Who hops. It stands at the beginning of the line.</summary>
    public Node hero = null!;

    /// <summary>The end of the line, which the child takes.</summary>
    public LoosePiece end = null!;

    public DropPlace[] places = [];

    /// <summary>Where the things lie.</summary>
    public Node field = null!;
    public Node[] things = [];

    /// <summary>One unit long.</summary>
    public Node line = null!;

    private Vector3 _start;
    private int[] _parts = [];

    protected override bool IsSplit => true;

    protected override float SecondsUntilBack => 0.5f;

    protected override async Task Cheer()
    {
        hero.Act("jump");
        await hero.JumpTo(end.Place!.Node.Position, HopHeight, HopSeconds, Hops).Finished(Visit);
        hero.Act("clear");
        SoundLoader.PlayFromKey(Joining_SoundKey.mn607_08_pop);
        ShowParts(_parts);
        await Pause(LookSeconds);
        await hero.HopAway(Visit);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _start = end.Node.LocalPosition;
        line.IsSwitchedOn = false;
        foreach (var tag in tags)
            tag.Node.IsSwitchedOn = false;
        hero.Hops(end, "jump");
        end.OnDragEvent += (pointer, _) =>
        {
            // It is taken higher up, too, but a line ends where the finger is.
            end.Node.Position = pointer.WorldPosition;
            Draw(end.Node.LocalPosition);
        };
        end.Dropped += Judge;
        end.CameHome += () => line.IsSwitchedOn = false;
        // A line from one edge of the field to the other begins with nobody.
        StaysHere(field, ShowBeginning);
        foreach (var place in places)
        {
            WhenTapped(place.Node, () =>
            {
                SoundLoader.PlayFromKey(Joining_SoundKey.mo503_03_touch);
                ShowBeginning();
            });
            StaysHere(place.Node, ShowBeginning);
        }
    }

    /// <summary>Whoever begins elsewhere hears, and sees, where the line begins.</summary>
    private void ShowBeginning()
    {
        SoundLoader.PlayFromKeyIfNonePlaying(task);
        ShowStep();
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
            SoundLoader.PlayFromKey(Hops_SoundKey.ToCircle);
            return;
        }
        Cut(drop.Place!);
    }

    private void Cut(DropPlace place)
    {
        Hit();
        SoundLoader.PlayFromKey(Hops_SoundKey.moveObj);
        var goal = place.Node.LocalPosition;
        Draw(goal);
        var way = goal - _start;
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
