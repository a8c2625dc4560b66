namespace Tovana.Common.Script.BaseFramework.Etc;

/// <summary>Lets an animation show or hide its own node: <c>clip.Call&lt;ActiveStateBehavior&gt;(0, state => state.OnStateEnter())</c>.</summary>
public sealed class ActiveStateBehavior : Component
{
    public bool isActive = true;

    public void OnStateEnter() => Node.IsSwitchedOn = isActive;
}
