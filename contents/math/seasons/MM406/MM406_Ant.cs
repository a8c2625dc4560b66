namespace Tovana.Contents.Math.MM406;

/// <summary>A busy ant: it carries food home, and eats it in winter.</summary>
public sealed class MM406_Ant : Component
{
    private const float Speed = 130, Way = 900, Size = 1.45f, FoodHeight = 110, StepSeconds = 1, TossHeight = 160, TossSeconds = 0.8f;

    /// <summary>Each of them is heard by itself.</summary>
    private static readonly string[] s_steps = [MM406_SoundKey.mm406_07_antsfoot01, MM406_SoundKey.mm406_07_antsfoot02, MM406_SoundKey.mm406_07_antsfoot03];

    public SkeletonRenderer figure = null!;
    public Picture food = null!;
    public int index;

    public static MM406_Ant Add(Node parent, Vector2 at, string food, int index)
    {
        var figure = parent.Figure(Animals.Get("ant"), at, Size, order: 40 + (index % 2 == 0 ? 2 : 0));
        return figure.Node.Add<MM406_Ant>(ant => (ant.figure, ant.food, ant.index) = (figure, Pictures.Get(food), index));
    }

    /// <summary>Comes, and does what ants do in that season.</summary>
    public void Play(bool isAtHome)
    {
        Node.PopUp();
        figure.Hold(food, FoodHeight);
        figure.State.Set(0, isAtHome ? "eat" : "walk", loop: true);
        if (!isAtHome)
            Node.MoveBy(new(Way, 0), Way / Speed).Ease(Ease.Linear).OnComplete(() => figure.State.Set(0, "idle", loop: true));
        Sound(isAtHome).Forget();
    }

    /// <summary>Tosses its food to somebody at its left.</summary>
    public async Task Share(MM406_Grasshopper friend)
    {
        figure.Skeleton.ScaleX = -1;
        figure.State.Set(0, "idle", loop: true);
        figure.Hold(null);
        var gift = Node.Parent!.Picture(food, Node.LocalPosition.AsVector2() + new Vector2(0, FoodHeight), FoodHeight, order: 45).Node;
        await gift.JumpTo(friend.Node.Position + new Vector3(0, FoodHeight, 0), TossHeight, TossSeconds).Finished(Lifetime.Token);
        gift.Destroy();
        friend.Eat(food, FoodHeight);
    }

    /// <summary>One after the other, not all at once.</summary>
    private async Task Sound(bool isAtHome)
    {
        await Wait.Seconds(index * StepSeconds / 3, Lifetime.Token);
        while (figure.State.Current()?.Animation?.Name is "eat" or "walk")
        {
            SoundLoader.PlaySfxFromKey(isAtHome ? MM406_SoundKey.mm406_10_antseat : s_steps[index]);
            await Wait.Seconds(StepSeconds, Lifetime.Token);
        }
    }
}
