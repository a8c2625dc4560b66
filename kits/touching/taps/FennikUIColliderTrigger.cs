namespace Tovana.Modules.Common.Fennik;

/// <summary>Tells when something enters or leaves its area.</summary>
public class FennikUIColliderTrigger : Component, IContactEnter, IContactExit
{
    private const float Size = 10;

    /// <summary>It listens only to what is called so; empty for everything.</summary>
    public string checkName = "";

    private Action? _enterAction, _exitAction;

    public void SetInit(Action? inEnterAction, Action? inExitAction)
    {
        (_enterAction, _exitAction) = (inEnterAction, inExitAction);
        if (Node.Get<BoxCollider>() is null)
            Node.Add<BoxCollider>(static box => (box.Size, box.IsTrigger) = (new(Size), true));
        Node.GetOrAdd<Body>();
    }

    void IContactEnter.OnContactEnter(Collider other) => Tell(_enterAction, other);

    void IContactExit.OnContactExit(Collider other) => Tell(_exitAction, other);

    private void Tell(Action? listener, Collider other)
    {
        if (checkName.Length == 0 || other.Node.Name == checkName)
            listener?.Invoke();
    }
}
