namespace Tovana.Engine;

// What a component hears when the mouse or the first finger presses a collider of its node.
// It needs no event system, and nothing on a canvas shields it.

public interface IColliderPress { void OnColliderPress(); }
public interface IColliderHold { void OnColliderHold(); }
public interface IColliderRelease { void OnColliderRelease(); }
