using System.Reflection;

namespace Tovana.Modules.Common.Selk;

/// <summary>Keeps tables for all who need them in a scene, one of each kind.</summary>
public sealed class ContentsTableManager : MonoSingleton<ContentsTableManager, Destroyable>, IDisposable
{
    /// <summary>Those that are loaded with the scene.</summary>
    public List<AssetReference<object>> assetRefTables = [];

    private readonly Dictionary<Type, object> _tables = [];
    private readonly ReactiveProperty<bool> _isComplete = new(false);

    private static AssetReferenceLoadManager Assets => AssetReferenceLoadManager.Instance;

    /// <summary>Whether the first tables are there, as far as they can be loaded.</summary>
    public ReadOnlyReactiveProperty<bool> CompleteLoadSerializeTable => _isComplete;

    /// <summary>The table of this kind, or null.</summary>
    public T? GetTable<T>() where T : class => _tables.GetValueOrDefault(typeof(T)) as T;

    /// <summary>Loads the table that lies where its type's <see cref="AddressAttribute"/> says, unless it is there already.</summary>
    public async Task RegisterTableType<T>() where T : class
    {
        if (typeof(T).GetCustomAttribute<AddressAttribute>() is not { } at)
            return;
        if (!_isComplete.Value)
            await Wait.Until(() => _isComplete.Value, Lifetime.Token);
        if (!_tables.ContainsKey(typeof(T)))
            Keep(await Assets.LoadAssetAsync<T>(at.Address));
    }

    public void Dispose() => _isComplete.Dispose();

    protected override void OnStart() => LoadAll().Forget();

    protected override void OnDestroy()
    {
        foreach (var table in _tables.Values)
            Assets.Release(table);
    }

    private async Task LoadAll()
    {
        foreach (var table in assetRefTables.Where(static table => table.IsValid))
            Keep(await Assets.LoadAssetAsync<object>(table.RuntimeKey));
        _isComplete.Value = true;
    }

    /// <summary>A second one of a kind is of no use, but keeps nobody waiting.</summary>
    private void Keep(object? table)
    {
        if (table is null || _tables.TryAdd(table.GetType(), table))
            return;
        Game.Log.Warning($"There is a {table.GetType().Name} already.");
        Assets.Release(table);
    }
}
