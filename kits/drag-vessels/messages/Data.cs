namespace Tovana.Modules.Common.Holvan;

/// <summary>What comes with a message.</summary>
public abstract record Data;

public sealed record Data<T>(T value) : Data;

public sealed record Data<T0, T1>(T0 value0, T1 value1) : Data;

public sealed record Data<T0, T1, T2>(T0 value0, T1 value1, T2 value2) : Data;

public sealed record Data<T0, T1, T2, T3>(T0 value0, T1 value1, T2 value2, T3 value3) : Data;

public sealed record Data<T0, T1, T2, T3, T4>(T0 value0, T1 value1, T2 value2, T3 value3, T4 value4) : Data;
