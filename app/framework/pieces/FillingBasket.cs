using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A basket that somebody carries. What is found jumps in, and shows there.</summary>
public sealed class FillingBasket : Component
{
    private const float JumpSeconds = 0.5f, JumpHeight = 200, SmallerBy = 0.4f, ThingSize = 112, ThingsAt = 30, Room = 130;

    private readonly List<Picture> _things = [];
    private Func<Depth, Picture> _vessel = null!;
    private Action<Picture> _show = null!;
    private string _bone = "";

    /// <summary>What lies in it, in the order in which it came.</summary>
    public IReadOnlyList<Picture> Things => _things;

    /// <summary>Gives somebody a basket of this height into the hand.</summary>
    public static FillingBasket Give(SkeletonRenderer owner, float height = 150) =>
        Give(owner, static depth => Stock.Things.Basket(depth: depth), basket => owner.Hold(basket, height));

    /// <summary>The same with something else that fills, and that may hang elsewhere.</summary>
    /// <param name="owner">Who carries it.</param>
    /// <param name="vessel">Draws what lies behind the things, and what lies before them.</param>
    /// <param name="show">Puts it where it belongs, with all that it holds.</param>
    /// <param name="bone">Where it is: things jump there.</param>
    public static FillingBasket Give(SkeletonRenderer owner, Func<Depth, Picture> vessel, Action<Picture> show, string bone = "hand") => owner.Node.Add<FillingBasket>(basket =>
    {
        (basket._vessel, basket._show, basket._bone) = (vessel, show, bone);
        basket.Show();
    });

    /// <summary>Lets a thing jump in, wherever it lies. Whoever carries the basket may walk on meanwhile.</summary>
    public async Task Collect(Node thing)
    {
        thing.SetParent(Node);
        var goal = Node.ToLocal(Node.Get<SkeletonRenderer>()!.Bone(_bone).Position);
        thing.ScaleTo(SmallerBy, JumpSeconds);
        thing.MoveLocalXTo(goal.X, JumpSeconds);
        await new Sequence(thing)
            .Then(thing.MoveLocalYTo(goal.Y + JumpHeight, JumpSeconds / 2).Ease(Ease.OutQuad))
            .Then(thing.MoveLocalYTo(goal.Y, JumpSeconds / 2).Ease(Ease.InQuad)).Finished(Lifetime.Token);
        Add(thing);
    }

    /// <summary>The thing is gone, and shows in it now.</summary>
    public void Add(Node thing)
    {
        _things.Add(thing.Get<SpriteRenderer>()?.Sprite?.Picture ?? thing.Get<SkeletonRenderer>()!.Data!.ToPicture("idle"));
        thing.Destroy();
        Show();
    }

    /// <summary>Takes out what came first.</summary>
    public void TakeFirst()
    {
        _things.RemoveAt(0);
        Show();
    }

    private void Show()
    {
        var (things, back, front) = (_things.ToArray(), _vessel(Depth.Back), _vessel(Depth.Front));
        _show(Picture.Draw($"{back.Name} with {string.Join(", ", things.Select(static thing => thing.Name))}", back.Size.X, back.Size.Y, p =>
        {
            back.Draw(p);
            var step = Room / MathF.Max(things.Length - 1, 3);
            foreach (var (i, thing) in things.Index())
                p.Draw(thing, Fitted(thing, new((i * step) - (Room / 2), ThingsAt)));
            front.Draw(p);
        }));
    }

    private static Rect Fitted(Picture thing, Vector2 middle) => Rect.Around(middle, thing.Size * (ThingSize / MathF.Max(thing.Size.X, thing.Size.Y)));
}
