namespace Tovana.Engine;

// What a component hears of the colliders on its node, and on the nodes below when it has a body.

public interface IContactEnter { void OnContactEnter(Collider other); }
public interface IContactStay { void OnContactStay(Collider other); }
public interface IContactExit { void OnContactExit(Collider other); }
