namespace Tovana.Contents.Math.MO622;

/// <summary>A friend who goes along the table, and eats from one plate after the other.</summary>
public sealed class MO622_Eater : Component
{
    private const float EatSeconds = 0.9f;

    public SkeletonRenderer figure = null!;

    /// <summary>What stands on its side of the table.</summary>
    public MO622_Food[] foods = [];

    /// <summary>Where it waits for the answer.</summary>
    public float goal;

    /// <summary>The keys of what it says when it has eaten more, and when it hasn't.</summary>
    public string correct = "", wrong = "";

    public async Task Eat(int index, CancellationToken token)
    {
        var food = foods[index];
        await Walk(food.Node.Position.X, token);
        SoundLoader.PlaySfxFromKey(MO622_SoundKey.Eat);
        food.Take();
        figure.Call(Cry.Yummy);
        figure.State.PlayOnce("eat");
        await Wait.Seconds(EatSeconds, token);
        food.LeaveCrumbs();
    }

    public async Task Walk(float x, CancellationToken token)
    {
        var place = figure.Node.LocalPosition;
        figure.Skeleton.ScaleX = x < place.X ? -1 : 1;
        await figure.Walk(new(x, place.Y), MO622_SoundKey.lm403_01_walking_crop, token);
        figure.Skeleton.ScaleX = 1;
        figure.State.Set(0, "idle", loop: true);
    }
}
