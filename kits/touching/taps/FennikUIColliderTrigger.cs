namespace Tovana.Modules.Common.Fennik;

/// <summary>Tells when something enters or leaves its area.</summary>
public class FennikUIColliderTrigger : Component, IContactEnter, IContactExit
{
    private const float Size = 10;

    private Action? _enterAction, _exitAction;

    public void SetInit(Action? inEnterAction, Action? inExitAction)
    {
        (_enterAction, _exitAction) = (inEnterAction, inExitAction);
        if (Node.Get<BoxCollider>() is null)
            Node.Add<BoxCollider>(static box => (box.Size, box.IsTrigger) = (new(Size), true));
        Node.GetOrAdd<Body>();
    }

    void IContactEnter.OnContactEnter(Collider other) => _enterAction?.Invoke();

    void IContactExit.OnContactExit(Collider other) => _exitAction?.Invoke();
}
