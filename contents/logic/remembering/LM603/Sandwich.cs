namespace Tovana.Contents.Logic.LM603;

/// <summary>A slice of bread on a plate, onto which fillings fall.</summary>
public sealed class Sandwich : Component
{
    private const float DropHeight = 800, DropSeconds = 0.7f, FadeSeconds = 0.4f, PlateHeight = 130, BreadFoot = 4, FillingsAt = 66;

    private readonly List<Node> _foods = [];
    private Node _cover = null!;

    /// <param name="fillings">From below.</param>
    public static Sandwich Add(Node parent, Vector2 at, IReadOnlyList<Filling> fillings, int order)
    {
        parent.Picture(Things.Plate(560), at, PlateHeight * 1.6f, order);
        var node = new Node("sandwich", parent) { LocalPosition = new(at, 0) };
        return node.Add<Sandwich>(own =>
        {
            node.Picture(SandwichPictures.Bread, new(0, BreadFoot + (SandwichPictures.BreadHeight / 2)), order: order + 1);
            var top = FillingsAt;
            foreach (var (i, filling) in fillings.Index())
            {
                var (picture, height) = (SandwichPictures.Draw(filling), SandwichPictures.HeightOf(filling));
                own._foods.Add(node.Picture(picture, new(0, top + (height / 2)), order: order + 2 + i).Node);
                top += height;
            }
            own._cover = node.Picture(SandwichPictures.Cover, new(0, top + 48), order: order + 9).Node;
        });
    }

    /// <summary>Lands when it ends.</summary>
    public Task Drop(int filling, CancellationToken token) => Drop(_foods[filling], token);

    public Task Close(CancellationToken token) => Drop(_cover, token);

    /// <summary>Only the bread is left.</summary>
    public Task Clear(CancellationToken token)
    {
        _foods.ForEach(static food => food.ExFadeActive(false, FadeSeconds));
        return Wait.Seconds(FadeSeconds, token);
    }

    protected override void OnCreate()
    {
        _foods.ForEach(static food => food.IsSwitchedOn = false);
        _cover.IsSwitchedOn = false;
    }

    private static async Task Drop(Node food, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(LM603_SoundKey.foodDownIng);
        food.ExFadeActive(true, 0);
        var home = food.LocalPosition;
        food.LocalPosition = home + new Vector3(0, DropHeight, 0);
        await food.MoveLocalTo(home, DropSeconds).Ease(Ease.OutBounce).Finished(token);
    }
}
