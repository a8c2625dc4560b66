using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <summary>An apple in a tray, a basket that takes it, and a bin beside it that doesn't.</summary>
public abstract class BasketTests : CarryingTests
{
    protected static readonly Vector2 AtBasket = new(200, 0), AtBin = new(300, 0), Nowhere = new(0, 400);

    protected BasketTests()
    {
        Tray = new Node("tray") { LocalPosition = new(-500, -200, 0) };
        Basket = Add<DropPlace>("basket", AtBasket, null, 150);
        Add<DropPlace>("bin", AtBin, null, 150).Takes = static _ => false;
        Apple = Add<LoosePiece>("apple", Vector2.Zero, Tray, 100);
        Apple.Dropped += Drops.Add;
        Game.Step();
    }

    protected Node Tray { get; }
    protected LoosePiece Apple { get; }
    protected DropPlace Basket { get; }
    protected List<Drop> Drops { get; } = [];
}
