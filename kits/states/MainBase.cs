namespace Tovana.Modules.Common.Trovik;

/// <summary>A game that is always in one of its states: each does its work, and says which comes next.</summary>
public abstract class MainBase : Component
{
    private readonly Dictionary<Type, State> _states = [];

    public State? CurrState { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Adds a state; the first one is where the game begins.</summary>
    public void AddState<T>() where T : State, new() => _states.Add(typeof(T), new T());

    /// <summary>Gives all states somebody who shows what happens in them.</summary>
    public void SetListener(IStateListenerBase listener)
    {
        foreach (var state in _states.Values)
            state.Listener = listener;
    }

    /// <summary>Enters the first state. Only the first call counts.</summary>
    public void StartStateMachine()
    {
        if (CurrState is null && _states.Count > 0)
            Enter(_states.Values.First());
    }

    /// <summary>No state goes on, and none gives way to another.</summary>
    public void PauseStateMachine() => IsPaused = true;

    public void ResumeStateMachine() => IsPaused = false;

    /// <summary>Time to add states and a listener, and to start.</summary>
    protected abstract void Init();

    protected override void OnStart() => Init();

    protected override void OnUpdate()
    {
        if (IsPaused || CurrState is null)
            return;
        if (CurrState.TakeNext() is { } next)
        {
            CurrState.Exit();
            if (!_states.TryGetValue(next, out var state))
            {
                Game.Log.Warning($"There is no state {next.Name}: the game rests.");
                CurrState = null;
                return;
            }
            Enter(state);
        }
        CurrState.Update();
    }

    protected override void OnLateUpdate() => CurrState?.LateUpdate();

    protected override void OnDestroy()
    {
        foreach (var state in _states.Values)
            state.OnDestroy();
    }

    private void Enter(State state)
    {
        CurrState = state;
        state.Enter();
    }
}
