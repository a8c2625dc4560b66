using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <summary>Things that a finger carries about.</summary>
public abstract class CarryingTests : GameTests
{
    protected CarryingTests() => SceneBasics.Add();

    /// <summary>Something square.</summary>
    protected static T Add<T>(string name, Vector2 at, Node? parent, float size) where T : Component, new()
    {
        var node = new Node(name, parent) { LocalPosition = new(at, 0) };
        node.Add<SpriteRenderer>(renderer => renderer.Sprite = new Sprite(Picture.Draw(name, size, size, static _ => { })));
        return node.Add<T>();
    }

    /// <summary>Takes it in the middle, or beside that, and lets its middle go there; on the screen as in the world.</summary>
    protected void Drag(LoosePiece piece, Vector2 to, Vector2 grip = default)
    {
        Take(piece, to, grip);
        Game.Input.Release(0, OnScreen(to + grip));
        Game.Step();
    }

    /// <summary>The same without letting go.</summary>
    protected void Take(LoosePiece piece, Vector2 to, Vector2 grip = default)
    {
        Game.Input.Press(0, OnScreen(piece.Node.Position.AsVector2() + grip));
        Game.Step();
        Game.Input.Move(0, OnScreen(to + grip));
        Game.Step();
    }

    protected static Vector2 OnScreen(Vector2 place) => new Vector2(960, 540) + place;
}
