namespace Tovana.Contents.Math.MO670.Scripts;

/// <summary>What is counted lies on the table: three groups that join, or one from which some go.</summary>
public sealed class MO670_Things : Component
{
    private const float Size = 108, Step = 114, Gap = 56, JoinSeconds = 0.7f, GoSeconds = 0.35f, GoHeight = 90;

    private Node[][] _groups = [];
    private bool _areJoined;

    /// <param name="pictures">One for each number that is added, or one for all.</param>
    /// <param name="left">Where the row begins.</param>
    public static MO670_Things Add(Node parent, MO670_Sum sum, Picture[] pictures, Vector2 left, int order)
    {
        var things = new Node("things", parent) { LocalPosition = new(left, 0) }.Add<MO670_Things>();
        things._areJoined = sum.IsAddition;
        // What goes first lies at the end.
        int[] sizes = sum.IsAddition ? sum.Terms : [sum.Terms[0] - sum.Terms[1] - sum.Terms[2], sum.Terms[2], sum.Terms[1]];
        var x = Step / 2;
        things._groups = [.. sizes.Select((size, group) =>
        {
            var picture = pictures[group % pictures.Length];
            Node[] row = [.. Enumerable.Range(0, size).Select(i => things.Node.Picture(picture, new(x + (i * Step), 0), Size, order).Node)];
            x += (size * Step) + (sum.IsAddition ? Gap : 0);
            return row;
        })];
        return things;
    }

    /// <summary>The next group joins those before it, or goes.</summary>
    /// <param name="step">1 for the first step, 2 for the second.</param>
    public async Task Play(int step)
    {
        if (_areJoined)
        {
            SoundLoader.PlaySfxFromKey(MO670_SoundKey.mm501_walk2_4);
            foreach (var thing in _groups[step])
                thing.MoveBy(new(-Gap * step, 0), JoinSeconds);
            await TrovikTaskUtility.Delay(JoinSeconds, Node);
            return;
        }
        foreach (var thing in _groups[^step].Reverse())
        {
            SoundLoader.PlaySfxFromKey(MO670_SoundKey.mn618_cutobject_1);
            thing.MoveBy(new(0, GoHeight), GoSeconds);
            thing.ExFadeActive(false, GoSeconds);
            await TrovikTaskUtility.Delay(GoSeconds, Node);
        }
    }
}
